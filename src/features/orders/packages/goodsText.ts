const SHOWN = 3;

/** The goods of a package: those of an inquiry run on, others stand one a line, and from the fourth on are left out. */
export const goodsText = (names: string[], isInquiryOrder: boolean) => {
  if (isInquiryOrder) return names.join('，');
  const lines = names.slice(0, SHOWN).join('，\n');
  return names.length > SHOWN ? `${lines}\n...` : lines;
};
