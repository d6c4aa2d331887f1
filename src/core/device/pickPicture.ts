import { type ImageLibraryOptions, launchCamera, launchImageLibrary } from 'react-native-image-picker';
import { sleep } from '#/core/async/sleep';
import { isIOS } from './platform';

/** Sharp enough to read a licence, small enough for a garage's network. */
const options: ImageLibraryOptions = { mediaType: 'photo', quality: 0.5, maxWidth: 1080, maxHeight: 1920 };

const sources = { camera: launchCamera, library: launchImageLibrary };
export type PictureSource = keyof typeof sources;

/** On iOS a picker is lost that comes while the sheet that has asked for it is still being put away. */
const SHEET_IS_GONE = 800;

/** One picture of the user's, or nothing when none was chosen. */
export const pickPicture = async (source: PictureSource) => {
  if (isIOS()) await sleep(SHEET_IS_GONE);
  const { didCancel, assets } = (await sources[source](options)) ?? { didCancel: true };
  if (didCancel) return undefined;
  const [picked] = assets ?? [];
  if (!picked?.uri) throw new Error('The picker gave no picture');
  return { uri: picked.uri, type: picked.type };
};
