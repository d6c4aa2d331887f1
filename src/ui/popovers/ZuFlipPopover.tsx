import type { StyleProp, ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { InvoiceImage } from '#/theme/pictures';
import { Popover, type PopoverProps } from './Popover';

type Props = PopoverProps & {
  /** The room that the box needs below its anchor: with less it opens above. */
  popoverHeight?: number;
  /** Over the layer that covers the screen. */
  styleModal?: StyleProp<ViewStyle>;
};

export const ZuFlipPopover = ({ popoverHeight = getRealSize(332), ...props }: Props) => (
  <Popover triangle={InvoiceImage.bubbleTriangle} popoverHeight={popoverHeight} {...props} />
);
