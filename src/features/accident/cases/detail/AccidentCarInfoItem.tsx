import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatTimeByPattern } from '#/core/format/dates';
import type { CaseInfo, VehicleInfo } from '#/features/accident/cases/caseService';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { Phone } from '#/features/accident/Phone';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { AccidentImage } from '#/theme/pictures';
import { getBrandImageFromId } from '#/ui/pictures/brandLogo';
import { Text } from '#/ui/text/Text';
import { createCarPlateNumber, createSecretMobile } from './caseInfoItems';

type Props = { vehicleInfo: VehicleInfo; caseInfo: CaseInfo };

/** Which car it is, and whose. */
export const AccidentCarInfoItem = ({ vehicleInfo, caseInfo: { caseNumber, timestamp } }: Props) => {
  const { brandId = '', plateNumber, vin, modelName, carOwnerName, carOwnerPhone } = vehicleInfo;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.number}>{`报案号：${caseNumber ?? UNKNOWN}`}</Text>
        <Image source={AccidentImage.accidentTimeIcon} style={styles.timeIcon} />
        <Text style={styles.time}>{timestamp ? formatTimeByPattern(timestamp, 'YY/MM/DD HH:mm') : UNKNOWN}</Text>
      </View>
      <View style={styles.body}>
        <Image source={{ uri: getBrandImageFromId(brandId) }} style={styles.logo} />
        <View style={styles.texts}>
          <Text style={styles.model}>{modelName ?? UNKNOWN}</Text>
          <Text style={styles.text}>{`车架号：${vin || UNKNOWN}`}</Text>
          <View style={styles.owner}>
            <Text style={styles.text}>{createCarPlateNumber(plateNumber)}</Text>
            <View style={styles.divider} />
            <Text numberOfLines={1} style={[styles.text, styles.name]}>
              {carOwnerName ?? UNKNOWN}
            </Text>
            <View style={styles.divider} />
            <Phone number={carOwnerPhone} text={createSecretMobile(carOwnerPhone)} />
          </View>
        </View>
      </View>
    </View>
  );
};

const ROUNDING = getRealSize(20);

const styles = StyleSheet.create({
  card: { marginVertical: ROUNDING, borderRadius: ROUNDING, backgroundColor: ACCENT },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: getRealSize(60),
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(8),
  },
  number: { flex: 1, fontSize: getRealSize(24), fontWeight: 'bold', color: TextColor.TITLE_WHITE },
  timeIcon: { width: getRealSize(32), height: getRealSize(32), marginHorizontal: getRealSize(8) },
  time: { fontSize: getRealSize(24), color: TextColor.TITLE_WHITE },
  body: {
    flexDirection: 'row',
    gap: getRealSize(16),
    padding: getRealSize(24),
    borderRadius: ROUNDING,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  logo: { width: getRealSize(52), height: getRealSize(52) },
  texts: { flex: 1, gap: getRealSize(8) },
  model: { fontSize: getRealSize(28), fontWeight: 'bold', lineHeight: getRealSize(40), color: TextColor.MAIN_TEXT },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.COLOR_646566 },
  owner: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12) },
  name: { flexShrink: 1 },
  divider: { width: getRealSize(2), height: getRealSize(24), backgroundColor: ViewColor.COLOR_EBEDF0 },
});
