import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = { title: string; stores: string[] };

/** Why something was refused, and the stores that it concerns. */
export const StoresMessage = ({ title, stores }: Props) => (
  <View style={styles.message}>
    {title ? <Text style={styles.title}>{title}</Text> : null}
    <ScrollView style={styles.list} contentContainerStyle={styles.lines}>
      {stores.map((store, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a name can come twice, and the lines hold nothing
        <Text key={index} style={styles.line}>
          {store}
        </Text>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  message: { width: getRealSize(610), paddingTop: getRealSize(48), paddingHorizontal: getRealSize(40) },
  title: {
    marginBottom: getRealSize(24),
    fontSize: getRealSize(32),
    fontWeight: '500',
    lineHeight: getRealSize(46),
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
  list: { maxHeight: getRealSize(500), borderRadius: getRealSize(12), backgroundColor: ViewColor.CONTENT_GRAY },
  lines: { gap: getRealSize(8), padding: getRealSize(20) },
  line: { fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.REMARK_TEXT_DARK },
});
