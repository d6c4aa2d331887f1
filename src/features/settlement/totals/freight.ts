/** Stands for the freight where the buyer pays it to the carrier. */
export const OFFLINE_FREIGHT = '线下结算';
