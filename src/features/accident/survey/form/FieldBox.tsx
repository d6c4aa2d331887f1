import { StyleSheet, View, type ViewProps } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';

/** High enough for a thumb that has just been at a car. */
export const FIELD_HEIGHT = getRealSize(64);

/** The frame of what is entered in a surveyor's form. */
export const FieldBox = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.box, style]} />;

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(12),
    minHeight: FIELD_HEIGHT,
    paddingHorizontal: getRealSize(16),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.COLOR_C8C9CC,
    borderRadius: getRealSize(8),
    backgroundColor: ViewColor.ZU_WHITE,
  },
});
