import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { StandardNameList } from './StandardNameList';
import { closePopoverDropdownEventName, type DropdownRequest, openDropdownEventName } from './standardNameEvents';

const GAP = 4;

/**
 * The suggestions of the name field that has the focus, right under it. There is one per page; it stands inside the
 * scrolled content, after the rows, and so moves with them.
 */
export const Dropdown = () => {
  const origin = useRef<View>(null);
  const [request, setRequest] = useState<DropdownRequest>();
  const [top, setTop] = useState<number>();

  const open = (opened: DropdownRequest) => {
    setRequest(opened);
    opened.node?.measureInWindow((_x, fieldTop, _width, height) => {
      origin.current?.measureInWindow((_originX, contentTop) => setTop(fieldTop + height - contentTop + GAP));
    });
  };
  useDeviceEvent(openDropdownEventName, open, { whileInFront: true });
  const close = () => {
    // The measuring may still be under way: without a request nothing shows.
    setRequest(undefined);
    setTop(undefined);
  };
  useDeviceEvent(closePopoverDropdownEventName, close, { whileInFront: true });

  return (
    <>
      <View ref={origin} collapsable={false} style={styles.origin} />
      {request && top !== undefined ? (
        <View style={[styles.box, { top }]}>
          <StandardNameList
            standardNames={request.standardNames}
            keyword={request.userNeedName}
            onPick={request.onPressDropdownItem}
          />
        </View>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  origin: { position: 'absolute', top: 0, left: 0, width: 1, height: 0 },
  box: {
    position: 'absolute',
    zIndex: 10,
    left: getRealSize(80),
    width: getRealSize(500),
    maxHeight: getRealSize(380),
    paddingVertical: getRealSize(8),
    borderRadius: getRealSize(12),
    backgroundColor: '#fff',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
});
