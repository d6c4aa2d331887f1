import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { CopyLink } from '#/features/accident/CopyLink';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { PurchaseImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = {
  /** The report number of the case. */
  caseId: string | undefined;
  /** Is said once the number is copied. */
  confirmation?: string;
  /** What stands behind the number. */
  mark?: ReactNode;
  /** At the end of the band, as how long the case has been waiting. */
  end?: ReactNode;
  children: ReactNode;
};

/** A case under its report number. */
export const CaseCard = ({ caseId, confirmation, mark, end, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.band}>
      <View style={styles.number}>
        <Text style={styles.numberText}>{`报案号：${caseId || UNKNOWN}`}</Text>
        {caseId ? <CopyLink text={caseId} isIcon confirmation={confirmation} /> : null}
        {mark}
      </View>
      {end}
    </View>
    <View style={styles.body}>{children}</View>
  </View>
);

/** The damaged car by its brand, and what is told of it. */
export const CaseCarLines = ({ brandLogo, children }: { brandLogo: string | undefined; children: ReactNode }) => (
  <View style={styles.car}>
    <Image
      source={brandLogo ? { uri: brandLogo } : PurchaseImage.PurchaseImageCarDefault}
      defaultSource={PurchaseImage.PurchaseImageCarDefault}
      style={styles.logo}
    />
    <View style={styles.lines}>{children}</View>
  </View>
);

const ROUNDING = getRealSize(20);

const styles = StyleSheet.create({
  card: { marginBottom: getRealSize(20), borderRadius: ROUNDING, backgroundColor: ACCENT },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: getRealSize(16),
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(14),
  },
  number: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: getRealSize(10) },
  numberText: {
    flexShrink: 1,
    fontSize: getRealSize(24),
    fontWeight: 'bold',
    lineHeight: getRealSize(36),
    color: TextColor.TITLE_WHITE,
  },
  body: {
    padding: getRealSize(24),
    paddingBottom: getRealSize(16),
    borderRadius: ROUNDING,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  car: { flexDirection: 'row', gap: getRealSize(24) },
  logo: { width: getRealSize(52), height: getRealSize(52) },
  lines: { flex: 1, gap: getRealSize(10) },
});
