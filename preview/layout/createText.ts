import { MeasureMode } from 'yoga-layout/load';
import { createNode, type LayoutStyle } from './createNode';

/** Tells how large the browser makes a text in some room, above its first baseline and below. */
const createMeasure = (text: HTMLElement, bench: HTMLElement) => {
  const copy = text.cloneNode(true) as HTMLTextAreaElement;
  if (text instanceof HTMLTextAreaElement) copy.value = text.value;
  copy.style.cssText += `; position: absolute; inset: auto; width: max-content; height: auto; min-width: 0; min-height: 0;
    max-height: none; margin: 0; border: 0; padding: 0; transform: none; field-sizing: content`;
  const foot = document.createElement('span');
  foot.style.display = 'inline-block';
  copy.prepend(foot);

  return (room: number, mode: MeasureMode) => {
    copy.style.maxWidth = mode === MeasureMode.Undefined ? 'none' : `${room}px`;
    bench.append(copy);
    const { width, height, top } = copy.getBoundingClientRect();
    const above = Math.max(0, foot.getBoundingClientRect().bottom - top);
    copy.remove();
    return { width, above, below: height - above };
  };
};

/** What a style says of the views within means nothing for a text. */
const ownLayout = {
  flexDirection: 'column',
  flexWrap: 'nowrap',
  alignItems: 'stretch',
  justifyContent: 'flex-start',
  gap: 0,
};

/**
 * A text takes as much room as the browser needs for its letters: they are no matter of layout. React Native tells the
 * engine of its baseline, which can't be done from here: but the end of a view's first child counts as one.
 */
export const createText = (text: HTMLElement, style: LayoutStyle, bench: HTMLElement) => {
  const node = createNode({ ...style, ...ownLayout });
  const measure = createMeasure(text, bench);
  for (const [index, part] of (['above', 'below'] as const).entries()) {
    const half = createNode({});
    half.setMeasureFunc((room, mode) => {
      const { width, [part]: height } = measure(room, mode);
      return { width, height };
    });
    node.insertChild(half, index);
  }
  return node;
};
