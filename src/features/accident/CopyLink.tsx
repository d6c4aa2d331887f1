import { Image, StyleSheet } from 'react-native';
import { copyText } from '#/core/device/copyText';
import { getRealSize } from '#/core/device/size';
import { Toast } from '#/core/host/Toast';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = { text: string | undefined; isIcon?: boolean; confirmation?: string };

/** Copies a text of a case. */
export const CopyLink = ({ text = '', isIcon = false, confirmation = '复制成功' }: Props) => (
  <Touchable
    aria-label="复制"
    hitSlop={touchReach(SIZE, SIZE)}
    onPress={() => {
      copyText(text);
      Toast.info(confirmation);
    }}
  >
    {isIcon ? <Image source={CommonImage.iconCopy} style={styles.icon} /> : <Text style={styles.text}>复制</Text>}
  </Touchable>
);

const SIZE = getRealSize(28);

const styles = StyleSheet.create({
  icon: { width: SIZE, height: SIZE },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.TEXT_CLICK },
});
