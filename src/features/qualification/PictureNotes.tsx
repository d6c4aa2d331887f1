import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

const notes = [
  '门头照片要求能看到维修厂名称和整体格局',
  '工作间照片需要能看到工位全貌（比如可以看到一排4个工位），需要有一张工位有车的照片',
  '如是证件扫描件，需加盖公章，公章需清晰，可看到公司全称呼；证件原件拍照，需清晰、平整',
];

/** What the pictures of a certification have to show. */
export const PictureNotes = () => (
  <View style={styles.notes}>
    <Text style={styles.text}>说明：</Text>
    {notes.map((note, index) => (
      <View key={note} style={styles.note}>
        <Text style={styles.text}>{`${index + 1}.`}</Text>
        <Text style={[styles.text, styles.words]}>{note}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  notes: { gap: getRealSize(8), padding: getRealSize(30) },
  note: { flexDirection: 'row', gap: getRealSize(8) },
  text: { fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.REMARK_TEXT_LIGHT },
  words: { flex: 1 },
});
