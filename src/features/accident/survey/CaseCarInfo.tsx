import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { number } from '#/core/format/readers';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { ElapsedTime } from '#/features/accident/ElapsedTime';
import { Phone } from '#/features/accident/Phone';
import { ButtonColor, TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { CaseCard, CaseCarLines } from './CaseCard';
import type { CaseCar } from './caseCar';
import { formatWay, metresBetween } from './distances';
import { findPosition } from './findPosition';

/** The way from the surveyor to the accident, as long as it is not known an empty text. */
const useWay = (latitude?: number, longitude?: number) => {
  const [way, setWay] = useState('');
  useEffect(() => {
    if (!latitude || !longitude) return undefined;
    let isWanted = true;
    findPosition().then((position) => {
      const metres = position && metresBetween(position, { latitude, longitude });
      if (isWanted && metres) setWay(formatWay(metres));
    });
    return () => {
      isWanted = false;
    };
  }, [latitude, longitude]);
  return way;
};

type Props = { caseData: CaseCar };

/** Which case a form is about: its car, whose it is, and where it happened. */
export const CaseCarInfo = ({ caseData }: Props) => {
  const { caseNumber, caseTime, brandLogo, brandName, modelName, plateNumber, contactPerson, contactPhone } = caseData;
  const way = useWay(number(caseData.latitude), number(caseData.longitude));
  return (
    <CaseCard caseId={caseNumber} confirmation="报案号已复制" end={caseTime ? <ElapsedTime since={caseTime} /> : null}>
      <CaseCarLines brandLogo={brandLogo}>
        <Text style={styles.model}>{modelName || brandName || UNKNOWN}</Text>
        <View style={styles.line}>
          <Text style={styles.grey}>{`${plateNumber || UNKNOWN} 丨 ${contactPerson || UNKNOWN} 丨 `}</Text>
          <Phone number={contactPhone} />
        </View>
        <View style={[styles.line, styles.place]}>
          <Text style={styles.address}>{`${caseData.countyGeoName || UNKNOWN} 丨 ${caseData.address || UNKNOWN}`}</Text>
          {way ? <Text style={styles.way}>{way}</Text> : null}
        </View>
      </CaseCarLines>
    </CaseCard>
  );
};

const LINE = getRealSize(36);

const styles = StyleSheet.create({
  model: { fontSize: getRealSize(28), fontWeight: 'bold', lineHeight: getRealSize(40), color: TextColor.COLOR_2A2A2B },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  grey: { maxWidth: '100%', fontSize: getRealSize(24), lineHeight: LINE, color: TextColor.COLOR_646566 },
  place: {
    flexWrap: 'nowrap',
    gap: getRealSize(16),
    paddingTop: getRealSize(10),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ButtonColor.PARTS_GRAY_PADDING_BACKGROUND,
  },
  address: { flex: 1, fontSize: getRealSize(24), lineHeight: LINE, color: TextColor.COLOR_2A2A2B },
  way: { fontSize: getRealSize(22), color: TextColor.GRAY_99 },
});
