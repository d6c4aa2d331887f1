import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { StandardName } from '#/features/identification/standardNameService';
import { ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Dialog } from '#/ui/dialogs/Dialog';
import { placeNames } from './placeNames';
import { StandardNameList } from './StandardNameList';

type Props = {
  visible: boolean;
  /** Where the control stands in the window. */
  control: { top: number; height: number; width: number };
  standardNames: StandardName[];
  /** Stands out in the names. */
  keyword: string;
  onPick: (name: StandardName) => void;
  onClose: () => void;
};

/** The standard names that a row can be given, beside its control. Names that come while it is open join it. */
export const ReSelectPartsPopover = ({ visible, control, standardNames, keyword, onPick, onClose }: Props) => {
  const { height: windowHeight } = useWindowDimensions();
  const { isAbove, edge } = placeNames(control, standardNames.length, windowHeight);
  return (
    <Dialog visible={visible} shadeStyle={styles.shade} onPressShade={onClose} onRequestClose={onClose}>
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
          keyword={keyword}
          onPick={(name) => {
            onPick(name);
            onClose();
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
    backgroundColor: ViewColor.ZU_WHITE,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
  triangle: { position: 'absolute', width: getRealSize(24), height: getRealSize(10) },
  pointingUp: { top: -getRealSize(10) },
  pointingDown: { bottom: -getRealSize(10), transform: [{ rotate: '180deg' }] },
});
