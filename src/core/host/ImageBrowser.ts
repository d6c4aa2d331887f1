/*
 * Passes picture addresses on to the host's module; where that is absent, calls do nothing.
 */
import { host } from './modules';

/** The host's full-screen picture viewer. */
export const ImageBrowser = {
  showImages: (urls: string[] = [], index = 0) => host.ECImageBrowser?.showImages(urls, index),
  showImagesAndroid: (urls: string[] = [], index = 0, extra = '') =>
    host.ECImageBrowser?.showImagesAndroid(urls, index, extra),
};
