import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { SerialNumber } from '#/features/inquiries/SerialNumber';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { type EnteredNeed, nameOf } from './entries';

type Props = { need: EnteredNeed; index: number; onRename: () => void };

const LINK = '#1C7FE3';

/** The number, the name and the state of a part. */
export const PartTitle = ({ need, index, onRename }: Props) => {
  const isOrdered = need.resolveResult?.hasOrder;
  return (
    <View style={styles.row}>
      <SerialNumber index={index} />
      <View style={styles.names}>
        <Text style={styles.name}>{nameOf(need)}</Text>
        {need.statusId === 'DECODED' ? null : (
          <Touchable style={styles.rename} hitSlop={touchReach(getRealSize(40))} onPress={onRename}>
            <IconFont name="edit" size={getRealSize(28)} color={LINK} />
            <Text style={styles.renameText}>修改需求</Text>
          </Touchable>
        )}
      </View>
      <Text style={[styles.state, isOrdered ? styles.ordered : null]}>{isOrdered ? '已下单' : need.statusName}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: getRealSize(16) },
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: getRealSize(16) },
  name: {
    maxWidth: '100%',
    fontSize: getRealSize(30),
    lineHeight: getRealSize(42),
    fontWeight: '500',
    color: TextColor.MAIN_TEXT,
  },
  rename: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(6), height: getRealSize(42) },
  renameText: { fontSize: getRealSize(28), color: LINK },
  state: {
    maxWidth: '40%',
    fontSize: getRealSize(26),
    lineHeight: getRealSize(42),
    textAlign: 'right',
    color: TextColor.RAD_TEXT,
  },
  ordered: { color: '#32B418' },
});
