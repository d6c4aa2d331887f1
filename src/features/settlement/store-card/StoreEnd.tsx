/*
 * Closes a store's card with the fold button and, where the facility has an id, a hint about
 * collecting the goods. What is passed as children comes after the white, rounded box rather than
 * in it, and its distance from the box depends on whether the hint is there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { StoreFacility } from '#/features/order-services/settle/settleView';
import { ExpandOrderButton } from '#/features/settlement/ExpandOrderButton';
import { ViewColor } from '#/theme/palette';
import { CollectionHint, OVERLAP } from './CollectionHint';

type Props = {
  rowKey: string;
  isExpand: boolean;
  /**
   * Gets the row's key and not the new state, so the owner of isExpand has to work out the change
   * itself.
   */
  onExpandChange: (rowKey: string) => void;
  /** Where the store first brings the goods together. */
  facility?: StoreFacility | undefined;
  /** Stands below the card. */
  children?: ReactNode;
};

/** The lower end of a store's card, where its parts are unfolded. */
export const StoreEnd = ({ rowKey, isExpand, onExpandChange, facility, children }: Props) => (
  <>
    <View style={styles.end}>
      <ExpandOrderButton isExpand={isExpand} onChange={() => onExpandChange(rowKey)} />
      {facility?.facilityId ? <CollectionHint facility={facility} /> : null}
    </View>
    {children ? <View style={facility?.facilityId ? styles.overHint : styles.below}>{children}</View> : null}
  </>
);

const ROUNDING = getRealSize(16);

/**
 * `overHint` pulls the children up by the overlap that CollectionHint exports. Without the hint
 * `below` leaves a gap instead, as the children would otherwise slide over the button.
 */
const styles = StyleSheet.create({
  end: {
    borderBottomLeftRadius: ROUNDING,
    borderBottomRightRadius: ROUNDING,
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
  below: { marginTop: getRealSize(10) },
  overHint: { marginTop: -OVERLAP },
});
