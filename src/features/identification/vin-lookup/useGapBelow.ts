import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { getDeviceHeight } from '#/core/device/size';

/** How far above the phone's lower edge a view ends: the host's tabs may stand between them. */
export const useGapBelow = () => {
  const view = useRef<View>(null);
  const [gap, setGap] = useState(0);
  const onLayout = () =>
    view.current?.measureInWindow((_x, top, _width, height) => setGap(Math.max(0, getDeviceHeight() - top - height)));
  return { gap, measured: { ref: view, onLayout, collapsable: false } };
};
