import { useRef } from 'react';
import { Logger } from '#/core/host/Logger';
import { MediaBrowser } from '#/core/host/MediaBrowser';
import { useIsOpen } from '#/core/page/useIsOpen';
import { uploadSupplementImage } from '#/services/pictureUpload';
import { type CaseImage, newImageId } from './caseImages';

/** In seconds. */
const LONGEST_VIDEO = 20;

const contentTypeOf = ({ type, url }: CaseImage) =>
  `${type === 'IMAGE' ? 'image' : 'video'}/${url.slice(url.lastIndexOf('.') + 1)}`;

export type ImageChange = (change: (latest: CaseImage[]) => CaseImage[]) => void;

/** Takes pictures and videos from the phone to the platform. Each of its results lands on the list as it is by then. */
export const useImageUploads = (purpose: string, onImagesChange: ImageChange) => {
  const isOpen = useIsOpen();
  const deleted = useRef(new Set<string>());

  const mark = (id: string, changed: Partial<CaseImage>) =>
    onImagesChange((latest) => latest.map((image) => (image.id === id ? { ...image, ...changed } : image)));

  const upload = async (image: CaseImage) => {
    const uploaded = await uploadSupplementImage(purpose, { uri: image.url, type: contentTypeOf(image) }).catch(
      (failure) => {
        Logger.warn('上传失败', failure);
        return undefined;
      },
    );
    mark(image.id, uploaded ? { url: uploaded, status: 'success' } : { status: 'fail' });
  };

  return {
    add: async (most: number) => {
      // Whoever closes the camera has picked nothing.
      const picked = await MediaBrowser.startCameraAndVideo({ maxCount: most, videoLength: LONGEST_VIDEO }).catch(
        () => [],
      );
      const added = (picked ?? []).map(
        ({ url, isVideo }): CaseImage => ({
          id: newImageId(),
          type: isVideo ? 'VIDEO' : 'IMAGE',
          url,
          status: 'uploading',
        }),
      );
      if (added.length === 0) return;
      onImagesChange((latest) => [...latest, ...added]);
      for (const image of added) {
        if (isOpen() && !deleted.current.has(image.id)) await upload(image);
      }
    },
    retry: (image: CaseImage) => {
      mark(image.id, { status: 'uploading' });
      return upload(image);
    },
    remove: ({ id }: CaseImage) => {
      deleted.current.add(id);
      onImagesChange((latest) => latest.filter((image) => image.id !== id));
    },
  };
};
