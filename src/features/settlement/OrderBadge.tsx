import { ImageBackground, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = {
  orderNo: number;
  /** For an inquiry that can't be ordered any more. */
  isMuted?: boolean;
};

/** The number under which an inquiry stands in a settlement. */
export const OrderBadge = ({ orderNo, isMuted = false }: Props) => {
  const text = [styles.text, isMuted ? styles.muted : null];
  return (
    <ImageBackground
      source={isMuted ? OrderImage.orderNoBg : OrderImage.orderFrame}
      resizeMode="stretch"
      style={styles.frame}
    >
      <Text style={text}>订</Text>
      <Text style={text}>单</Text>
      <View style={[styles.circle, isMuted ? styles.mutedCircle : null]}>
        <Text style={styles.number}>{orderNo}</Text>
      </View>
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', width: getRealSize(44), height: getRealSize(108) },
  text: { fontSize: getRealSize(22), lineHeight: getRealSize(30), color: TextColor.COLOR_FD862A },
  muted: { color: TextColor.REMARK_TEXT_LIGHT },
  circle: {
    minWidth: getRealSize(28),
    paddingHorizontal: getRealSize(4),
    borderRadius: getRealSize(14),
    backgroundColor: ViewColor.ORANGE,
  },
  mutedCircle: { backgroundColor: ViewColor.COLOR_C8C9CC },
  number: { fontSize: getRealSize(18), lineHeight: getRealSize(28), textAlign: 'center', color: TextColor.TITLE_WHITE },
});
