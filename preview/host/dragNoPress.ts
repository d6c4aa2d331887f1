/** Further than a hand shakes. */
const DRAG = 10;

/** On a phone a finger that has moved presses nothing; a mouse would still click where it is let go. */
export const dragNoPress = () => {
  let begun = { x: 0, y: 0 };
  document.addEventListener(
    'mousedown',
    ({ clientX, clientY }) => {
      begun = { x: clientX, y: clientY };
    },
    true,
  );
  document.addEventListener(
    'click',
    (event) => {
      // Keys and screen readers click without a place.
      const distance = Math.hypot(event.clientX - begun.x, event.clientY - begun.y);
      if (event.detail > 0 && distance > DRAG) event.stopPropagation();
    },
    true,
  );
};
