import { Dimensions, StyleSheet } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Layout constants; the window is the one at start, also after a rotation. */
export const styleConst = {
  DESIGN_WIDTH: 1080,
  DESIGN_HEIGHT: 1920,
  DESIGN_DPR: 3,
  DEVICE_WIDTH: width,
  DEVICE_HEIGHT: height,
  HAIR_WIDTH: StyleSheet.hairlineWidth,
  DIALOG_MAX_HEIGHT: 1500,
  GIFT_MAX_WIDTH: 480,
} as const;
