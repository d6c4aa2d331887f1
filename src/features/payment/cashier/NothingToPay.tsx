import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { PayResultImage } from '#/theme/pictures';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Text } from '#/ui/text/Text';

type Props = { title: string; description: string; button: string; onLeave: () => void; children?: ReactNode };

/** Why nothing can be paid here, with the way out. */
export const NothingToPay = ({ title, description, button, onLeave, children }: Props) => (
  <>
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Image source={PayResultImage.payWarnIcon} style={styles.picture} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{description}</Text>
        {children ? <View style={styles.amount}>{children}</View> : null}
      </View>
    </ScrollView>
    <View style={styles.foot}>
      <ZuButton text={button} shadow onPress={onLeave} />
    </View>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: getRealSize(20) },
  card: {
    alignItems: 'center',
    paddingVertical: getRealSize(40),
    paddingHorizontal: getRealSize(24),
    borderRadius: getRealSize(18),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  picture: { width: getRealSize(120), height: getRealSize(120) },
  title: { marginTop: getRealSize(24), fontSize: getRealSize(34), fontWeight: '500', color: TextColor.MAIN_TEXT },
  text: {
    marginTop: getRealSize(16),
    fontSize: getRealSize(26),
    lineHeight: getRealSize(38),
    textAlign: 'center',
    color: TextColor.REMARK_TEXT_DARK,
  },
  amount: {
    alignSelf: 'stretch',
    marginTop: getRealSize(32),
    borderTopWidth: 1,
    borderColor: ViewColor.SPLIT_LINE,
  },
  foot: { alignItems: 'center', marginBottom: getRealSize(40) },
});
