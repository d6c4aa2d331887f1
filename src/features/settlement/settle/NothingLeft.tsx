import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { NewOrderImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = {
  title: string;
  lines: string[];
  /** Stands among other cards instead of filling the page. */
  isCard?: boolean;
};

/** Says that there is nothing left to order. */
export const NothingLeft = ({ title, lines, isCard = false }: Props) => (
  <View style={isCard ? styles.card : styles.page}>
    <Image source={NewOrderImage.invalidEmpty} style={styles.picture} />
    <Text style={styles.title}>{title}</Text>
    {lines.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: getRealSize(200) },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: getRealSize(532),
    marginTop: getRealSize(20),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  picture: { width: getRealSize(320), height: getRealSize(240) },
  title: {
    marginTop: getRealSize(20),
    fontSize: getRealSize(32),
    lineHeight: getRealSize(60),
    color: TextColor.MAIN_TEXT,
  },
  line: { fontSize: getRealSize(26), lineHeight: getRealSize(40), color: TextColor.REMARK_TEXT_LIGHT },
});
