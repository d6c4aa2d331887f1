/*
 * Describes a kit in a short text and, at its end, offers a popover with the detailed parts.
 * `kitText` makes the sentences, and `KitTips` draws nothing if they come out empty. The popover's
 * trigger needs both a product in the kit and the host's native view, so on a host without that
 * view the text stands alone.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { hasView } from '#/core/host/views';
import type { SuiteDetail } from '#/features/order-services/settle/settleService';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuFlipPopover } from '#/ui/popovers/ZuFlipPopover';
import { Text } from '#/ui/text/Text';
import { ZuTextNest } from '#/ui/text/ZuTextNest';
import { RnKittipsDetailView } from './nativeViews';

const LINES = 2;

/**
 * A remark R with two of part A and one of part B gives R。套装含Ax2 + Bx1。 Each half gets its full
 * stop only if it has content, so a missing remark or an empty product list leaves no stray mark;
 * `join` turns an undefined remark into nothing.
 */
export const kitText = ({ remark, products }: SuiteDetail) => {
  // A missing name or quantity leaves its side of the x blank, and the part still counts.
  const parts = products.map(({ partName = '', quantity = '' }) => `${partName}x${quantity}`).join(' + ');
  return [remark, parts && `套装含${parts}`].map((sentence) => sentence && `${sentence}。`).join('');
};

/** What a kit holds; a press on its end shows the parts in detail, where the host can draw them. */
export const KitTips = ({ kit }: { kit: SuiteDetail }) => {
  // Empty only when there is neither a remark nor a product.
  const text = kitText(kit);
  if (!text) return null;
  return (
    <ZuTextNest textContent={text} numberOfLines={LINES} textStyle={styles.text} style={styles.line}>
      {kit.products.length > 0 && hasView('ECSuitDetailView') ? (
        <ZuFlipPopover
          arrowPlace="left"
          popoverHeight={getRealSize(750)}
          styleModal={styles.shade}
          contentView={
            // A press on the parts doesn't close them.
            <Touchable activeOpacity={1} isPreventDouble={false} onPress={() => undefined}>
              <RnKittipsDetailView suitDetailData={kit} />
            </Touchable>
          }
        >
          <View style={styles.trigger}>
            <Text style={styles.more}>套件明细</Text>
            <Image source={CommonImage.whatKittipIcon} style={styles.icon} />
          </View>
        </ZuFlipPopover>
      ) : null}
    </ZuTextNest>
  );
};

const styles = StyleSheet.create({
  line: { marginTop: getRealSize(12) },
  text: { color: TextColor.REMARK_TEXT_LIGHT },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  trigger: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(4), paddingLeft: getRealSize(8) },
  more: { fontSize: getRealSize(24), color: TextColor.TEXT_CLICK },
  icon: { width: getRealSize(20), height: getRealSize(20) },
});
