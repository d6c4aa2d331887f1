import { NativeModules } from 'react-native';

// The preview's picture picker, in place of the package that hosts link: a person, or a test, says what is picked.

type Launch = (options: object) => Promise<unknown>;
const picker = () => NativeModules.ImagePicker as Record<'launchCamera' | 'launchImageLibrary', Launch>;

export const launchCamera: Launch = (options) => picker().launchCamera(options);
export const launchImageLibrary: Launch = (options) => picker().launchImageLibrary(options);
