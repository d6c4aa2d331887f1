// The palette's colours as the drawings use them. A "url" is one of the gradients below.
export const ink = {
  text: '#222222',
  dark: '#4f4f63',
  soft: '#666666',
  grey: '#999999',
  pale: '#c8c9cc',
  rule: '#dcdee0',
  ground: '#f2f3f5',
  white: '#ffffff',
  red: '#f42c2c',
  orange: '#fd862a',
  blue: '#008cf5',
  green: '#43c62b',
  yellow: '#ffb629',
  peach: '#ffe3d1',
  cream: '#fff3ea',
  brand: 'url(#brand)',
  brandDown: 'url(#brandDown)',
  redDown: 'url(#redDown)',
  blueDown: 'url(#blueDown)',
  goldDown: 'url(#goldDown)',
  greyDown: 'url(#greyDown)',
  greenDown: 'url(#greenDown)',
  slate: 'url(#slate)',
  paper: 'url(#paper)',
  haze: 'url(#haze)',
  warm: 'url(#warm)',
  dusk: 'url(#dusk)',
  blush: 'url(#blush)',
  fade: 'url(#fade)',
  fall: 'url(#fall)',
  rise: 'url(#rise)',
};

/**
 * Each key has to match the id inside a url in ink, as that is all that ties the two together. An
 * entry holds the start colour, the end colour and the direction. Eight-digit colours end in
 * alpha, so fade goes from clear to solid within one colour.
 */
const gradients = {
  brand: ['#fb6a39', '#fd862a', 'across'],
  brandDown: ['#ff9a4a', '#fb6a39', 'down'],
  redDown: ['#ff6e5e', '#f42c2c', 'down'],
  blueDown: ['#5cb6fa', '#008cf5', 'down'],
  goldDown: ['#ffdd85', '#ffb02e', 'down'],
  greenDown: ['#6bd957', '#3dbd26', 'down'],
  greyDown: ['#d5d6d7', '#c3c5c9', 'down'],
  slate: ['#999fc8', '#878eb6', 'across'],
  paper: ['#ffffff', '#fff8f3', 'down'],
  haze: ['#ffddc8', '#fff1e8', 'down'],
  warm: ['#ffd9c0', '#f2f3f5', 'down'],
  dusk: ['#8a8fa3', '#a9aebf', 'across'],
  blush: ['#ffeadd', '#fff8f3', 'across'],
  fade: ['#f2f3f500', '#f2f3f5', 'down'],
  fall: ['#0000001f', '#00000000', 'down'],
  rise: ['#00000000', '#0000001f', 'down'],
};

/**
 * The first stop has no offset, which SVG reads as 0.
 */
const steps = (from, to) => `<stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>`;

/**
 * Writes two gradients for each entry, such as brand and brandIcon; iconInk in pieces.mjs relies
 * on that suffix.
 */
export const gradientDefs = Object.entries(gradients)
  .map(([id, [from, to, way]]) => {
    // Without gradientUnits, SVG measures in fractions of the painted shape's box, so 1 is its far
    // edge at any size. Unset x1 and y1 start at 0.
    const end = way === 'down' ? 'x2="0" y2="1"' : 'x2="1" y2="0"';
    // A straight stroke has no height for a gradient to spread over: icons take theirs from the icon's own square.
    const square = way === 'down' ? 'x2="0" y2="24"' : 'x2="24" y2="0"';
    return (
      `<linearGradient id="${id}" ${end}>${steps(from, to)}</linearGradient>` +
      `<linearGradient id="${id}Icon" gradientUnits="userSpaceOnUse" ${square}>${steps(from, to)}</linearGradient>`
    );
  })
  .join('');
