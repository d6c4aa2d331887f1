import type { StyleProp, ViewStyle } from 'react-native';
import { CONSTAN_DATA_LOADING } from '#/core/constants/texts';
import { ZuEmptyV2 } from './ZuEmptyV2';

export const ZuLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ZuEmptyV2 emptyImgKey="queltoLoading" title={CONSTAN_DATA_LOADING} style={style} />
);
