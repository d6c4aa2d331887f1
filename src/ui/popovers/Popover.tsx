/*
 * Wraps an anchor in a `Touchable` and shows a box with a triangle beside it in a `Dialog`. Two
 * measurements are needed: the anchor's place in the window, taken at layout and again at each
 * press, and the box's size, known once the dialog has laid it out. `placePopover` turns both into
 * positions; until then box and triangle are transparent. Opening and closing both pass through
 * `show`, which also tells the caller.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Dialog } from '#/ui/dialogs/Dialog';
import { type Anchor, type ArrowPlace, placePopover, type Size, TRIANGLE } from './popoverPlace';

export type PopoverProps = {
  /** The anchor. */
  children?: ReactNode;
  /**
   * A press on the box closes the popover, as one on the shade does.
   */
  contentView?: ReactNode;
  /** Opens or closes the popover from outside, at each change. */
  showModal?: boolean;
  /**
   * Called at each opening and closing, and once after mounting with the initial `showModal`.
   */
  showCallBack?: ((isShown: boolean) => void) | undefined;
  style?: StyleProp<ViewStyle>;
  arrowPlace?: ArrowPlace | undefined;
  /**
   * Pushes the box outwards on the arrow's side; with a centred arrow neither this nor
   * `excursionTitleX` counts.
   */
  excursionX?: number;
  excursionTitleX?: number;
};

type Props = PopoverProps & {
  triangle: ImageSourcePropType;
  /**
   * Only decides between below and above; the box keeps its measured height.
   */
  popoverHeight?: number;
  imageStyle?: StyleProp<ImageStyle>;
  contentViewStyle?: StyleProp<ViewStyle>;
  styleModal?: StyleProp<ViewStyle>;
};

/** A box that points at the element it explains: what the popovers of the kit have in common. */
export const Popover = ({
  children,
  contentView,
  showModal = false,
  showCallBack,
  style,
  arrowPlace,
  excursionX = 0,
  excursionTitleX = getRealSize(20),
  popoverHeight,
  triangle,
  imageStyle,
  contentViewStyle,
  styleModal,
}: Props) => {
  const window = useWindowDimensions();
  const element = useRef<View>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  const [box, setBox] = useState<Size>();
  // Even when this starts as true, the dialog waits for the first measurement of the anchor.
  const [isShown, setShown] = useState(showModal);

  // The answer comes by callback, so whatever needs the new place is passed as `onMeasured`.
  // Scrolling moves the anchor without a layout, which is why a press measures again before it
  // opens.
  const measure = (onMeasured?: () => void) =>
    element.current?.measureInWindow((x, y, width, height) => {
      setAnchor({ x, y, width, height });
      onMeasured?.();
    });
  const show = (shown: boolean) => {
    setShown(shown);
    showCallBack?.(shown);
  };
  const close = () => show(false);

  const follow = useEffectEvent(show);
  // Runs at a change of `showModal` only: after a press has closed the popover, a `showModal` that
  // stays true does not reopen it. The effect event calls the latest `showCallBack` without making
  // it a dependency.
  useEffect(() => follow(showModal), [showModal]);

  const place =
    anchor && box && placePopover({ anchor, box, window, arrowPlace, excursionX, excursionTitleX, popoverHeight });
  // Without a place yet, both parts lie unseen in the window's corner, where the box can still be
  // measured. The turn of 180 degrees makes the triangle point down when the box is above.
  const at = ({ left, top } = { left: 0, top: 0 }, turn = 0) => ({
    opacity: place ? 1 : 0,
    transform: [{ translateX: left }, { translateY: top }, { rotate: `${turn}deg` }],
  });

  return (
    <>
      <Touchable
        ref={element}
        style={style}
        hitSlop={anchor && touchReach(anchor.height, anchor.width)}
        onLayout={() => measure()}
        onPress={() => measure(() => show(!isShown))}
      >
        {children}
      </Touchable>
      <Dialog
        visible={isShown && anchor !== undefined}
        shadeStyle={[styles.shade, styleModal]}
        onPressShade={close}
        onRequestClose={close}
      >
        <Touchable
          tabIndex={-1}
          isPreventDouble={false}
          activeOpacity={1}
          onPress={close}
          onLayout={({ nativeEvent: { layout } }) => setBox({ width: layout.width, height: layout.height })}
          style={[styles.box, { maxWidth: window.width - getRealSize(20) }, contentViewStyle, at(place)]}
        >
          {contentView}
        </Touchable>
        <Image source={triangle} style={[styles.triangle, imageStyle, at(place?.triangle, place?.isAbove ? 180 : 0)]} />
      </Dialog>
    </>
  );
};

const styles = StyleSheet.create({
  shade: { backgroundColor: ViewColor.MODAL_VIEW_OVER_TRANSPARENCY },
  // Placed by a transform: the room that the box is measured in stays that of the whole window.
  box: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderRadius: getRealSize(10),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
    // On a white page the shade alone does not set the box off.
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
  },
  triangle: { position: 'absolute', top: 0, left: 0, ...TRIANGLE, tintColor: ViewColor.ZU_WHITE },
});
