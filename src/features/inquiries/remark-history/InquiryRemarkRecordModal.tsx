/*
 * Shows the records about a part in a sheet with a scrolling list and a button that closes it. The
 * visible property is turned into calls on the sheet's handle; the button calls that handle
 * directly, and onHide then lets the owner set visible back to false.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { styleConst } from '#/core/constants/styleConst';
import { getRealSize } from '#/core/device/size';
import type { SupplementRecord } from '#/features/inquiries/supplementRecords';
import { ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ExplainActionSheet, type ExplainActionSheetHandle } from '#/ui/dialogs/ExplainActionSheet';
import { List } from '#/ui/page/List';
import { HistorySupplementItem } from './HistorySupplementItem';

type Props = {
  visible: boolean;
  /**
   * Shown in the order given, without sorting; the first one is marked as the newest.
   */
  supplementResourceList: SupplementRecord[];
  /** The name of the part in records that don't name it themselves. */
  needsName: string;
  /** The sheet has slid out. */
  onHide: () => void;
};

/** So many texts need the higher sheet. */
const MANY = 4;

/** All that a garage has said about a part, the newest first. */
export const InquiryRemarkRecordModal = ({ visible, supplementResourceList, needsName, onHide }: Props) => {
  const sheet = useRef<ExplainActionSheetHandle>(null);
  // Runs only when visible changes. An owner that left it true after onHide couldn't open the
  // sheet again, because setting true once more changes nothing.
  useEffect(() => {
    if (visible) sheet.current?.toShowActionSheet();
    else sheet.current?.toHideActionSheet();
  }, [visible]);

  const { length } = supplementResourceList;
  // Records that have pictures but no words don't count here, though the title counts them. Four
  // texts still get half the screen; the fifth brings the higher sheet.
  const texts = supplementResourceList.filter(({ describe }) => describe).length;
  return (
    <ExplainActionSheet
      ref={sheet}
      title={`历史修改记录(${length})`}
      actionSheetHeight={texts > MANY ? getRealSize(1050) : styleConst.DEVICE_HEIGHT / 2}
      onHide={onHide}
    >
      <List
        data={supplementResourceList}
        keyExtractor={({ createdTime }, index) => `${createdTime} ${index}`}
        renderItem={({ item, index }) => (
          <HistorySupplementItem data={item} index={index} length={length} needsName={item.needName || needsName} />
        )}
        contentContainerStyle={styles.content}
      />
      <View style={styles.foot}>
        <ZuButton text="知道了" onPress={() => sheet.current?.toHideActionSheet()} />
      </View>
    </ExplainActionSheet>
  );
};

/**
 * The foot lies over the end of the list, so the large bottom padding lets the last entry scroll
 * clear of the button.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: getRealSize(32), paddingBottom: getRealSize(150) },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    paddingTop: getRealSize(16),
    paddingBottom: getRealSize(24),
    backgroundColor: ViewColor.ZU_WHITE,
  },
});
