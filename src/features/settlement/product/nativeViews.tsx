import { useState } from 'react';
import { type NativeSyntheticEvent, requireNativeComponent, type ViewProps } from 'react-native';
import { hasView } from '#/core/host/views';
import type { SuiteDetail } from '#/features/order-services/settle/settleService';

// Views that the host draws. Each says how much room its content needs, and gets exactly that: nothing at first.

type Sized<Size> = (event: NativeSyntheticEvent<Size>) => void;
type Box = { width: number; height: number };

export type SuitDetailProps = ViewProps & { suitDetailData: SuiteDetail; onViewSizeChange: Sized<Box> };

export type ServiceLabelData = {
  /** What can be said about returns and the like; goes to the host as the platform sent it. */
  serviceLabel: unknown[];
  freePost: { isFreePost: boolean; freePostText: string };
  extra: { productId: string; businessGroup: string };
  status?: string;
};
export type ServiceLabelProps = ViewProps & {
  serviceLabelData: ServiceLabelData;
  onViewHeightChange: Sized<Pick<Box, 'height'>>;
};

const ECSuitDetailView = requireNativeComponent<SuitDetailProps>('ECSuitDetailView');
const ECServiceLabelView = requireNativeComponent<ServiceLabelProps>('ECServiceLabelView');

/** The parts of a kit in detail. */
export const RnKittipsDetailView = ({ suitDetailData }: { suitDetailData: SuiteDetail }) => {
  const [box, setBox] = useState<Box>({ width: 0, height: 0 });
  return (
    <ECSuitDetailView
      suitDetailData={suitDetailData}
      style={box}
      onViewSizeChange={({ nativeEvent: { width, height } }) => setBox({ width, height })}
    />
  );
};

/** What a part's seller promises: returns, warranty, free postage. A host without this view shows no labels. */
export const RnCustomerServiceLabel = ({ serviceLabelData }: { serviceLabelData: ServiceLabelData }) => {
  const [height, setHeight] = useState(0);
  if (!hasView('ECServiceLabelView')) return null;
  return (
    <ECServiceLabelView
      serviceLabelData={serviceLabelData}
      style={{ height }}
      onViewHeightChange={({ nativeEvent }) => setHeight(nativeEvent.height)}
    />
  );
};
