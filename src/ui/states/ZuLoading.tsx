import type { StyleProp, ViewStyle } from 'react-native';
import { standIns } from './standIns';
import { ZuEmptyV2 } from './ZuEmptyV2';

export const ZuLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ZuEmptyV2 {...standIns.loading} style={style} />
);
