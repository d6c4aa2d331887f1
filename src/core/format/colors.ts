/** Opacity in percent as the two digits that follow a six-digit colour. */
export const Transparency = {
  100: 'FF',
  90: 'E6',
  70: 'B3',
  60: '99',
  50: '80',
  40: '66',
  34: '57',
  20: '33',
  10: '1A',
  8: '14',
  4: '0A',
  2: '05',
} as const;

export const formatColorValue = (color: string, alpha: string) => color + alpha;

type Translucent = { color?: string; transparency?: keyof typeof Transparency };

export const newFormatColorValue = ({ color = '#000000', transparency = 100 }: Translucent) =>
  formatColorValue(color, Transparency[transparency]);
