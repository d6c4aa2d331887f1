import '../host/engine';
import { createRoot } from 'react-dom/client';
import { start } from '#/app/start';
import { phone } from '../host/phone';
import { phonePictures } from '../host/phonePictures';
import { Phone } from './Phone';
import './phone.css';

/** What the browser tests and the page around the phone use. */
const preview = {
  log: phone.log,
  open: phone.open,
  shownUri: phone.shownUri,
  back: phone.back,
  swipeBack: phone.swipeBack,
  emit: phone.emit,
  answer: phone.answer,
  subscribe: phone.subscribe,
  /** The views that a phone would lay out otherwise. */
  strayViews: async () => (await import('../layout/strayViews')).strayViews(),
  storage: localStorage,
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
