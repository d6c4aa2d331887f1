import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Dialog } from '#/ui/dialogs/Dialog';
import { placeNames } from './placeNames';
import { StandardNameList } from './StandardNameList';
import { openReSelectPopoverEventName, type PopoverRequest } from './standardNameEvents';

type Opened = PopoverRequest & { control: { top: number; height: number; width: number } };

/** The standard names that a row can be given, beside its control. There is one per page. */
export const ReSelectPartsPopover = () => {
  const { height: windowHeight } = useWindowDimensions();
  const [opened, setOpened] = useState<Opened>();
  const [isShown, setShown] = useState(false);

  const open = (request: PopoverRequest) =>
    request.node?.measureInWindow((_x, top, width, height) => {
      setOpened({ ...request, control: { top, height, width } });
      setShown(true);
    });
  useDeviceEvent(openReSelectPopoverEventName, open, { whileInFront: true });

  const close = () => {
    setShown(false);
    opened?.closeCallback();
  };

  const { standardNames = [], control = { top: 0, height: 0, width: 0 } } = opened ?? {};
  const { isAbove, edge } = placeNames(control, standardNames.length, windowHeight);

  return (
    <Dialog visible={isShown} shadeStyle={styles.shade} onPressShade={close} onRequestClose={close}>
      <View style={[styles.box, edge]}>
        <Image
          source={CommonImage.popoverTriangle}
          style={[
            styles.triangle,
            { left: control.width - getRealSize(18) },
            isAbove ? styles.pointingDown : styles.pointingUp,
          ]}
        />
        <StandardNameList
          standardNames={standardNames}
          keyword={opened?.userNeedName ?? ''}
          onPick={(name) => {
            opened?.onPressReSelectPopoverItem(name);
            close();
          }}
        />
      </View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  shade: { backgroundColor: ViewColor.MODAL_VIEW_OVER_TRANSPARENCY },
  box: {
    position: 'absolute',
    left: getRealSize(80),
    width: getRealSize(500),
    maxHeight: getRealSize(610),
    paddingVertical: getRealSize(20),
    borderRadius: getRealSize(12),
    backgroundColor: '#fff',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
  triangle: { position: 'absolute', width: getRealSize(24), height: getRealSize(10) },
  pointingUp: { top: -getRealSize(10) },
  pointingDown: { bottom: -getRealSize(10), transform: [{ rotate: '180deg' }] },
});
