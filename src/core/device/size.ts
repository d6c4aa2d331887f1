import { Dimensions, PixelRatio } from 'react-native';

export const getDeviceWidth = () => Dimensions.get('window').width;
export const getDeviceHeight = () => Dimensions.get('window').height;

const scaled = (length: number, designWidth: number) =>
  PixelRatio.roundToNearestPixel((length / designWidth) * getDeviceWidth());

/** A length on the 750-unit design, in layout units. */
export const getRealSize = (length: number) => scaled(length, 750);
export const S = getRealSize;

/** A length on the 1080-unit design, in layout units. */
export const getRealDP = (length: number) => scaled(length, 1080);
