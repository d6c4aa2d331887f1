import { type ImageLibraryOptions, launchCamera, launchImageLibrary } from 'react-native-image-picker';

/** Sharp enough to read a licence, small enough for a garage's network. */
const options: ImageLibraryOptions = { mediaType: 'photo', quality: 0.5, maxWidth: 1080, maxHeight: 1920 };

const sources = { camera: launchCamera, library: launchImageLibrary };
export type PictureSource = keyof typeof sources;

/** One picture of the user's, or nothing when none was chosen. */
export const pickPicture = async (source: PictureSource) => {
  const { didCancel, assets } = (await sources[source](options)) ?? { didCancel: true };
  if (didCancel) return undefined;
  const [picked] = assets ?? [];
  if (!picked?.uri) throw new Error('The picker gave no picture');
  return { uri: picked.uri, type: picked.type };
};
