// The icon font's code points. Each run counts up from its first code point, one icon after the other.
const runs = [
  [0xe600, 'yuanquan_fill lock avatar return-exchange zu-warranty technical-support load-up shouyesousuo warranty'],
  [0xe609, 'transshipment packing-charges wode attention second-report brand-description frequently-used shop'],
  [
    0xe611,
    'customer-service activity-position certificate order-pay draw-invoice inquiry-check white-note checkDetail',
  ],
  [0xe619, 'gouwuche jianpan circle-friend wechat-friends quanyi jibenxinxi short-video login-close-btn telPhone'],
  [0xe622, 'invoice-hint close inquiry-shopping-cart inquiry-close fire vin-scan filter sequence-dropup'],
  [0xe62a, 'sequence-dropdown clear-keyboard editor connect-success'],
  [0xe62f, 'free-post return-goods pack-car tech-support compensation velk-warranty after-sale-order reparations'],
  [0xe637, 'replace unbind settings descend-order switch-off switch-on xianshangzhifu yulan gouwuchefubiao'],
  [0xe657, 'ellipsis'],
  [
    0xe6b8,
    'message order return-order inquiry close-eye eye check arrow-right add-image arrow-left trash help add-item',
  ],
  [0xe6c5, 'tu scan minimize cross voice clear delete clock'],
  [0xe6ce, 'empty-inquiry warn circle circle-check location drop-down gold-coin truck plain-paper filled-inquiry'],
  [0xe6d8, 'check-quote pay-order quoter invoice edit phone profile bell delta-warn hot-tea plus face empty-record'],
  [0xe6e5, 'pencil download qr-code'],
];

/**
 * Further names for icons that already have a code point. Each value has to be a name listed in
 * runs: a misspelt one gives undefined in glyphNames and no error. The name tips, for example,
 * takes the code point of attention, 0xe60c.
 */
const secondNames = { 'shopping-cart': 'gouwuche', tips: 'attention', 'check-image-detail': 'yulan' };

/**
 * A name's place in its run sets its code point, so a name put in the middle moves those after it.
 * The first run's nine names fill 0xe600 to 0xe608 and the next run starts at 0xe609, so a tenth
 * name would share its number with transshipment. Names stand exactly one space apart, since split
 * would turn a second space into an empty name that uses up a number.
 */
export const codePoints = Object.fromEntries(
  runs.flatMap(([first, names]) => names.split(' ').map((name, i) => [name, first + i])),
);

/**
 * The second names are spread last, so one that equals an icon's own name would replace that
 * icon's code point.
 */
export const glyphNames = {
  ...codePoints,
  ...Object.fromEntries(Object.entries(secondNames).map(([name, icon]) => [name, codePoints[icon]])),
};
