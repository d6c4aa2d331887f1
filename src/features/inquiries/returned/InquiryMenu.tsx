/*
 * Shows the bar with the button that asks for an inquiry again, and keeps two conditions apart:
 * one disables the button, the other merely turns it gray.
 */
import { StyleSheet } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';

type Props = {
  /** The inquiry can be asked for again. */
  isActive: boolean;
  /** Its car is known well enough; otherwise a press says what is missing. */
  confirmInquiryStatus: boolean;
  /**
   * Also called while the button is gray for want of car data, so the handler has to check the car
   * itself and tell the user.
   */
  routerToInquiry: () => void;
};

const GRAY = '#aeaeae';
const RED = '#f10f15';

/**
 * Red needs both conditions. With isActive true and confirmInquiryStatus false, the button is gray
 * yet can still be pressed.
 */
export const InquiryMenu = ({ isActive, confirmInquiryStatus, routerToInquiry }: Props) => (
  <BottomBar style={styles.bar}>
    <ZuButton
      text="重新询价"
      disabled={!isActive}
      accessibilityLabel={AutoTest.ids.inquiry_detailsSheetRemake_btn}
      style={[styles.button, { backgroundColor: isActive && confirmInquiryStatus ? RED : GRAY }]}
      onPress={routerToInquiry}
    />
  </BottomBar>
);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.SPLIT_LINE,
  },
  button: { width: getRealSize(360), height: getRealSize(76), borderRadius: getRealSize(38) },
});
