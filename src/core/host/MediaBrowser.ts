/*
 * Turns named options into the positional arguments of the host's media module and fills in what a
 * caller leaves out. Picking needs the module and rejects without it, while `showMedia` then
 * resolves to undefined.
 */
import { host, hostModule, type MediaItem } from './modules';

type Shot = { title?: string; maxCount: number; videoLength: number; isEdit?: boolean };
type Shown = { title?: string; index?: number; mediaData: MediaItem[]; canDelete?: boolean; deleteEventName?: string };

/** The host's camera, album and media viewer. */
export const MediaBrowser = {
  // Being `async` turns the throw of `hostModule` into a rejection.
  startCamera: async (opensCamera: boolean, maxCount: number, value: number, flag = false) =>
    hostModule('ECMediaBrowser').startCamera(opensCamera, maxCount, value, flag),
  // `chooseImage(3)` reaches the host as `startCamera(false, 3, 0, false)`.
  chooseImage: (maxCount = 10, flag = false) => MediaBrowser.startCamera(false, maxCount, 0, flag),
  startCameraAndVideo: async ({ title = '', maxCount, videoLength, isEdit = false }: Shot) =>
    hostModule('ECMediaBrowser').startCameraAndVideo(title, maxCount, videoLength, isEdit),
  showMedia: async ({ title = '', index = 0, mediaData, canDelete = false, deleteEventName = '' }: Shown) =>
    host.ECMediaBrowser?.showMedia(title, index, mediaData, canDelete, deleteEventName),
};
