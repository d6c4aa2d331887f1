import { Image, StyleSheet, View } from 'react-native';
import { styleConst } from '#/core/constants/styleConst';
import { getRealSize } from '#/core/device/size';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuFlipPopover } from '#/ui/popovers/ZuFlipPopover';
import { Text } from '#/ui/text/Text';
import { ZuTextNest } from '#/ui/text/ZuTextNest';
import { MediaStrip } from './MediaStrip';
import { mediaOf, remarkOf } from './partMedia';

const LINES = 3;

/** What is said and shown of an offered part; nothing when nothing is. */
export const QuoteRemark = ({ line }: { line: PurchaseQuoteLine }) => {
  const remark = remarkOf(line);
  const media = mediaOf(line);
  if (!remark && media.length === 0) return null;
  return (
    <View style={styles.block}>
      {remark ? (
        <View style={styles.row}>
          <Text style={styles.text}>注: </Text>
          <ZuTextNest
            isFlexNest
            textContent={remark}
            numberOfLines={LINES}
            fontSpecs={styles.size}
            textStyle={styles.text}
            style={styles.remark}
          >
            <ZuFlipPopover
              arrowPlace="left"
              contentView={
                // A press on the text doesn't close it.
                <Touchable activeOpacity={1} isPreventDouble={false} onPress={() => undefined}>
                  <Text style={[styles.text, styles.whole]}>{remark}</Text>
                </Touchable>
              }
            >
              <View style={styles.trigger}>
                <Text style={styles.more}>详情</Text>
                <Image source={CommonImage.whatKittipIcon} style={styles.icon} />
              </View>
            </ZuFlipPopover>
          </ZuTextNest>
        </View>
      ) : null}
      {media.length > 0 ? <MediaStrip media={media} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  block: {
    marginTop: getRealSize(16),
    paddingTop: getRealSize(16),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.SPLIT_LINE,
  },
  row: { flexDirection: 'row' },
  size: { fontSize: getRealSize(24), lineHeight: getRealSize(36) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.REMARK_TEXT_DARK },
  remark: { flex: 1 },
  trigger: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(4), paddingLeft: getRealSize(8) },
  more: { fontSize: getRealSize(24), color: TextColor.TEXT_CLICK },
  icon: { width: getRealSize(20), height: getRealSize(20) },
  whole: { width: styleConst.DEVICE_WIDTH - getRealSize(130), padding: getRealSize(20) },
});
