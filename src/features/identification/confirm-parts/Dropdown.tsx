import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { StandardNameList } from './StandardNameList';
import { useSuggestions } from './suggestions';

const GAP = 4;

/**
 * The suggestions for the name field that has the focus, right under it. It stands inside the scrolled content, after the
 * rows, and so moves with them.
 */
export const Dropdown = () => {
  const origin = useRef<View>(null);
  const suggestions = useSuggestions();
  const [top, setTop] = useState<number>();
  const field = suggestions?.field;

  useEffect(() => {
    field?.current?.measureInWindow((_x, fieldTop, _width, height) => {
      origin.current?.measureInWindow((_originX, contentTop) => setTop(fieldTop + height - contentTop + GAP));
    });
    return () => setTop(undefined);
  }, [field]);

  return (
    <>
      <View ref={origin} collapsable={false} style={styles.origin} />
      {suggestions && top !== undefined ? (
        <View style={[styles.box, { top }]}>
          <StandardNameList {...suggestions} />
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
    backgroundColor: ViewColor.ZU_WHITE,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
});
