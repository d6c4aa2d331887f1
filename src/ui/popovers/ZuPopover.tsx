/*
 * Gives `Popover` its triangle; without a `popoverHeight` the box opens above only when it doesn't
 * fit below and has more room there.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { InvoiceImage } from '#/theme/pictures';
import { Popover, type PopoverProps } from './Popover';

type Props = PopoverProps & { imageStyle?: StyleProp<ImageStyle>; contentViewStyle?: StyleProp<ViewStyle> };

/** Opens below its anchor. */
export const ZuPopover = (props: Props) => <Popover triangle={InvoiceImage.triangle} {...props} />;
