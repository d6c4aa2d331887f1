import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';
import { Text } from '#/ui/text/Text';

type Props = {
  /** Of the main button. */
  title: string;
  /** The garage has turned the car down: there is only one thing left to do. */
  isRejected?: boolean;
  /** One of these is under way. */
  isBusy: boolean;
  onPressTransfer: () => void;
  onPressRemote: () => void;
  onPressBigBtn: () => void;
};

type IconProps = { icon: ImageSourcePropType; text: string; isBusy: boolean; onPress: () => void };

const IconButton = ({ icon, text, isBusy, onPress }: IconProps) => (
  <Touchable disabled={isBusy} onPress={onPress} style={[styles.iconButton, isBusy ? styles.busy : null]}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.caption}>{text}</Text>
  </Touchable>
);

/** What the surveyor can do with the case now. */
export const ReportBottomView = ({ title, isRejected = false, isBusy, ...on }: Props) => (
  <BottomBar style={styles.bar}>
    {isRejected ? null : (
      <>
        <IconButton icon={CommonImage.reportTransfer} text="转给同事" isBusy={isBusy} onPress={on.onPressTransfer} />
        <IconButton icon={CommonImage.teleprocessing} text="远程处理" isBusy={isBusy} onPress={on.onPressRemote} />
      </>
    )}
    <ZuButton
      text={title}
      disabled={isBusy}
      onPress={on.onPressBigBtn}
      style={[styles.button, isRejected ? styles.wide : null]}
    />
  </BottomBar>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: getRealSize(100),
    paddingVertical: getRealSize(10),
  },
  iconButton: { alignItems: 'center', justifyContent: 'center', width: getRealSize(170), minHeight: getRealSize(88) },
  busy: { opacity: 0.4 },
  icon: { width: getRealSize(46), height: getRealSize(46) },
  caption: { fontSize: getRealSize(20), color: TextColor.COLOR_2A2B2C },
  button: { width: getRealSize(366), height: getRealSize(80) },
  wide: { width: getRealSize(675) },
});
