import { Image } from 'react-native';

const RESIZE = '?x-oss-process';

export const reduceImageSize = (url: string, height: number, width: number) =>
  url.includes(RESIZE) ? url : `${url}${RESIZE}=image/resize,m_fixed,h_${height},w_${width}`;

export const preloadImages = async (urls: string[]) => {
  try {
    await Promise.all(urls.map((url) => Image.prefetch(url)));
  } catch {
    // A picture that can't be fetched ahead is fetched when it is drawn.
  }
};

export const getNetImageSize = (url: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) => {
    Image.getSize(
      url,
      (width, height) => resolve({ width, height }),
      () => reject([1, 1]),
    );
  });
