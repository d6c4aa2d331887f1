/*
 * Shows a notice with one line of text for each change and a button beside them. It keeps no
 * state: a press only calls onClose, and the notice is gone once the owner no longer renders it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { AddressImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { List } from '#/ui/page/List';
import { Text } from '#/ui/text/Text';
import type { ChoiceChange } from './quoteChoice';

/**
 * The list is keyed by skuId, so no two changes may share one.
 */
type Props = { changes: ChoiceChange[]; onClose: () => void };

/** Says what became of the chosen quotes when they were loaded anew. It stays until it is put away. */
export const ChoiceChanges = ({ changes, onClose }: Props) => (
  <View style={styles.notice}>
    <List
      bounces={false}
      data={changes}
      keyExtractor={({ skuId }) => skuId ?? ''}
      renderItem={({ item }) => <Text style={styles.change}>{item.text}</Text>}
      style={styles.changes}
    />
    <Touchable accessibilityLabel="知道了" style={styles.close} onPress={onClose}>
      <Image source={AddressImage.closeModal} resizeMode="contain" style={styles.closePicture} />
    </Touchable>
  </View>
);

/**
 * The list stops growing at 240, a little over five lines of 44, and scrolls from there. The
 * button keeps its width beside it.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    marginBottom: getRealSize(16),
    paddingLeft: getRealSize(28),
    backgroundColor: '#FEF3E6',
  },
  changes: { flex: 1, maxHeight: getRealSize(240), marginVertical: getRealSize(16) },
  change: { fontSize: getRealSize(28), lineHeight: getRealSize(44), color: TextColor.COLOR_E51E1E },
  close: { width: getRealSize(88), minHeight: getRealSize(76), alignItems: 'center', justifyContent: 'center' },
  closePicture: { width: getRealSize(28), height: getRealSize(28) },
});
