/** On a phone a press leaves the focus in the field that is typed into; a browser would take it away. */
export const keepFocus = () =>
  document.addEventListener('mousedown', (event) => {
    const pressed = event.target instanceof Element ? event.target.closest('input, textarea, [tabindex]') : null;
    if (pressed?.matches('[tabindex]')) event.preventDefault();
  });
