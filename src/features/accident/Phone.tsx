import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { makePhoneCall } from '#/core/host/phoneCalls';
import { TextColor } from '#/theme/palette';
import { AccidentImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';
import { UNKNOWN } from './caseTexts';

type Props = {
  number: string | undefined;
  /** What is shown of it. */
  text?: string;
  /** The case is over: nobody is called about it. */
  isGrey?: boolean;
};

/** Somebody's phone number: a press dials all of it. */
export const Phone = ({ number, text = number, isGrey = false }: Props) => {
  const content = (
    <>
      <Image source={AccidentImage.accidentPhoneIcon} style={[styles.icon, isGrey ? styles.greyIcon : null]} />
      <Text numberOfLines={1} style={[styles.text, isGrey ? styles.greyText : null]}>
        {text || UNKNOWN}
      </Text>
    </>
  );
  return number && !isGrey ? (
    <Touchable hitSlop={touchReach(getRealSize(36))} onPress={() => makePhoneCall(number)} style={styles.phone}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.phone}>{content}</View>
  );
};

const styles = StyleSheet.create({
  phone: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(6) },
  icon: { width: getRealSize(28), height: getRealSize(28) },
  greyIcon: { tintColor: '#979899' },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.TEXT_CLICK },
  greyText: { color: '#979899' },
});
