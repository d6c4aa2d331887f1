import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatTimeByPattern } from '#/core/format/dates';
import type { Insurance } from '#/features/accident/cases/caseService';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** An amount with its thousands apart; its decimals stay as they are. */
export const changePriceToString = (amount: number | string) => {
  const [whole = '', decimals] = String(amount).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return decimals === undefined ? grouped : `${grouped}.${decimals}`;
};

const dayText = (day?: number) => (day === undefined ? UNKNOWN : formatTimeByPattern(day));

const Policy = ({ policy, position }: { policy: Insurance; position: number }) => (
  <View style={styles.policy}>
    <View style={styles.line}>
      <Text style={[styles.text, styles.kind]}>{`${position}、${policy.insuranceType}`}</Text>
      <View style={styles.fill}>
        <Text style={styles.text}>
          <Text style={styles.grey}>保单有效期：</Text>
          {`${dayText(policy.validFrom)}至${dayText(policy.validTo)}`}
        </Text>
        <Text style={styles.text}>
          <Text style={styles.grey}>保单号：</Text>
          {policy.policyNumber}
        </Text>
      </View>
    </View>
    <View style={styles.table}>
      <View style={[styles.row, styles.tableHead]}>
        <Text style={styles.text}>承保险别</Text>
        <Text style={styles.text}>保额（元）</Text>
      </View>
      {policy.coverage.map(({ type, amount }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a risk may be covered twice
        <View key={index} style={[styles.row, index < policy.coverage.length - 1 ? styles.lined : null]}>
          <Text style={[styles.text, styles.grey, styles.fill]}>{type}</Text>
          <Text style={[styles.text, styles.grey]}>
            {amount === undefined ? UNKNOWN : `￥${changePriceToString(amount)}`}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

type Props = { insuranceInfo: Insurance[]; isThirdCar?: boolean | undefined };

/** What the car, or the one that it was hit by, is insured for. */
export const InsuranceInfoSection = ({ insuranceInfo, isThirdCar = false }: Props) => {
  if (insuranceInfo.length === 0) return null;
  return (
    <SectionMainContainer
      title="承保情况"
      rightView={isThirdCar ? <Text style={styles.remark}>【案件关联标的车保单】</Text> : null}
    >
      {insuranceInfo.map((policy, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two policies may lack their numbers
        <Policy key={index} policy={policy} position={index + 1} />
      ))}
    </SectionMainContainer>
  );
};

const styles = StyleSheet.create({
  remark: { marginLeft: getRealSize(20), fontSize: getRealSize(24), color: ACCENT },
  policy: { marginTop: getRealSize(12) },
  line: { flexDirection: 'row', gap: getRealSize(12) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.MAIN_TEXT },
  kind: { width: getRealSize(130), fontSize: getRealSize(26), fontWeight: 'bold' },
  fill: { flex: 1 },
  grey: { color: TextColor.COLOR_646566 },
  table: {
    marginTop: getRealSize(12),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.COLOR_DCDEE0,
    borderRadius: getRealSize(12),
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: getRealSize(16),
    minHeight: getRealSize(68),
    paddingVertical: getRealSize(12),
    paddingHorizontal: getRealSize(20),
  },
  tableHead: { backgroundColor: ViewColor.CONTENT_GRAY },
  lined: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: ViewColor.COLOR_DCDEE0 },
});
