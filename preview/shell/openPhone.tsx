import { createRoot } from 'react-dom/client';
import { navigators } from '#/app/navigators';
import { start } from '#/app/start';
import { phone } from '../host/phone';
import { phonePictures } from '../host/phonePictures';
import { Phone } from './Phone';
import './phone.css';

const unbuilt: Record<string, string> = Object.fromEntries(
  Object.entries(navigators).flatMap(([name, page]) => (page.unbuilt ? [[name, page.unbuilt]] : [])),
);

/** What the browser tests and the page around the phone use. */
const preview = {
  log: phone.log,
  open: phone.open,
  back: phone.back,
  emit: phone.emit,
  answer: phone.answer,
  subscribe: phone.subscribe,
  storage: localStorage,
  /** The titles of the pages that are not built yet, by their route names. */
  unbuilt,
  /** The addresses of the phone's pictures, to answer the camera with. */
  get pictures() {
    return phonePictures();
  },
  get user() {
    return phone.getState().user;
  },
};

declare global {
  interface Window {
    preview: typeof preview;
  }
}
window.preview = preview;

const { dataset, style } = document.documentElement;
dataset.platform = phone.platform;
style.setProperty('--status-bar', `${phone.statusBarHeight}px`);

start();
const opened = new URLSearchParams(location.search).get('open');
if (opened) phone.open(opened);
else phone.showFirst();

const container = document.getElementById('phone');
if (container) createRoot(container).render(<Phone />);
