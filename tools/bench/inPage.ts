// Runs in the preview beside the app: opens pages of the app and the bare one in the same way, and types into them.
import { AppRegistry } from 'react-native';
import './bare';

type WebRegistry = {
  runApplication: (name: string, options: { rootTag: Element; initialProps: object }) => { unmount: () => void };
};
const registry = AppRegistry as unknown as WebRegistry;

const median = (values: number[]) => [...values].sort((one, other) => one - other)[values.length >> 1] ?? 0;
const painted = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set;

const isThere = async (find: () => Element | null | undefined) => {
  for (let frames = 0; frames < 300; frames++) {
    const element = find();
    if (element) return element;
    await painted();
  }
  throw new Error('The page did not show what was waited for');
};

const mount = (name: string, properties: object) => {
  const rootTag = document.createElement('div');
  rootTag.style.cssText = 'position: fixed; inset: 0; display: flex; background: white';
  document.body.append(rootTag);
  const application = registry.runApplication(name, { rootTag, initialProps: properties });
  const close = () => {
    application.unmount();
    rootTag.remove();
  };
  return { rootTag, close };
};

const showing = (rootTag: Element, text: string) => () =>
  [...rootTag.querySelectorAll('div, span')].findLast((element) => element.textContent === text);

/** Milliseconds until a page shows a text, the median of several openings. */
const open = async (name: string, properties: object, text: string) => {
  const times: number[] = [];
  for (let round = 0; round < 15; round++) {
    const begun = performance.now();
    const { rootTag, close } = mount(name, properties);
    await isThere(showing(rootTag, text));
    times.push(performance.now() - begun);
    close();
    await painted();
  }
  return median(times);
};

/** Milliseconds of work for one character typed into the field that has the focus, laid out. */
const type = async () => {
  const field = (await isThere(() => document.querySelector('input:focus'))) as HTMLInputElement;
  const times: number[] = [];
  for (let round = 0; round < 60; round++) {
    await painted();
    const begun = performance.now();
    setValue?.call(field, `${field.value}a`);
    field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    // React draws what was typed before the event's task ends.
    await Promise.resolve();
    document.body.getBoundingClientRect();
    times.push(performance.now() - begun);
  }
  return median(times);
};

Object.assign(window, { bench: { mount, open, type } });
