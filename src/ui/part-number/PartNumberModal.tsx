/*
 * Shows a list of part numbers as a floating box whenever another component sends `SHOW_DROPDOWN`.
 * The request is kept in state and `placeDropdown` works out the position from it, but a box
 * aligned to the right also needs its own width. So the box is first laid out unseen, `onLayout`
 * reports the width, and the next render places and reveals it. Closing goes by `HIDE_DROPDOWN`,
 * which this component hears as well.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { styleConst } from '#/core/constants/styleConst';
import { isAndroid } from '#/core/device/platform';
import { getRealSize } from '#/core/device/size';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { LifecycleEventName } from '#/core/events/LifecycleEventName';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { TextColor, ViewColor } from '#/theme/palette';
import { Dialog } from '#/ui/dialogs/Dialog';
import { Text } from '#/ui/text/Text';
import {
  type DropdownRequest,
  HIDE_DROPDOWN,
  INSET,
  LINE_HEIGHT,
  placeDropdown,
  SHOW_DROPDOWN,
} from './partNumberDropdown';

/**
 * Sends the event rather than setting the state, so that the `PartNumber` that shows itself as
 * expanded hears of the closing too.
 */
const close = () => emitDeviceEvent(HIDE_DROPDOWN);

/** The dropdown of factory part numbers. A screen that shows `PartNumber` mounts it once. */
export const PartNumberModal = () => {
  const [request, setRequest] = useState<DropdownRequest>();
  const [isOpen, setOpen] = useState(false);
  // Undefined means not measured yet; the box is transparent for that long.
  const [boxWidth, setBoxWidth] = useState<number>();
  const window = useWindowDimensions();

  useDeviceEvent(
    SHOW_DROPDOWN,
    (asked) => {
      setRequest(asked);
      // The width of the former list would put the new one in the wrong place, so the box is
      // hidden until it is measured again.
      setBoxWidth(undefined);
      setOpen(true);
    },
    { heardBy: 'inFront' },
  );
  useDeviceEvent(HIDE_DROPDOWN, () => setOpen(false));
  useDeviceEvent(LifecycleEventName.NAVIGATION_DISAPPEAR, () => {
    // Leaving a page with nothing open sends no event.
    if (isOpen) close();
  });

  // Nothing can be placed before the first request. Later the request outlives the closing, and
  // `visible` alone hides the dialog.
  if (!request) return null;
  // The height comes from the number of lines alone, so it is right at once; `left` is provisional
  // while the width counts as 0.
  const { left, top, height } = placeDropdown(request, boxWidth ?? 0, window);
  return (
    <Dialog
      visible={isOpen}
      onPressShade={close}
      onRequestClose={close}
      shadeStyle={styles.layer}
      {...(request.hasAnimated && { motion: 'fade', entryDuration: 200 })}
    >
      <View
        onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}
        style={[
          styles.box,
          { height, transform: [{ translateX: left }, { translateY: top }] },
          boxWidth === undefined ? styles.unmeasured : null,
        ]}
      >
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {request.originalNumbers.map((number, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a number can come twice, and the lines hold nothing
            <Text key={index} style={styles.number}>
              {number}
            </Text>
          ))}
        </ScrollView>
      </View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  layer: { backgroundColor: 'transparent' },
  // Placed by a transform: the room that the box is measured in stays that of the whole window.
  box: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderRadius: getRealSize(4),
    borderWidth: isAndroid ? StyleSheet.hairlineWidth : 0,
    borderColor: ViewColor.SPLIT_LINE,
    backgroundColor: ViewColor.ZU_WHITE,
    boxShadow: '0 0 8px rgba(34, 34, 34, 0.3)',
  },
  unmeasured: { opacity: 0 },
  list: {
    maxWidth: styleConst.DEVICE_WIDTH / 2 - getRealSize(45),
    paddingVertical: INSET,
    paddingLeft: getRealSize(24),
    paddingRight: getRealSize(48),
  },
  number: { fontSize: getRealSize(22), lineHeight: LINE_HEIGHT, color: TextColor.REMARK_TEXT_DARK },
});
