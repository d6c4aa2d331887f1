import { ScrollView, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { TextColor } from '#/theme/palette';
import { BottomBar } from '#/ui/page/BottomBar';
import { PageWrapper } from '#/ui/page/PageWrapper';
import { Text } from '#/ui/text/Text';

type Props = {
  navigation: Pick<NavigationProp, 'goBack'>;
  /** When the store makes out an invoice, and when it need not. */
  rules: [string, string];
};

/** Under which conditions stores make out invoices. */
export const InvoiceRules = ({ navigation, rules }: Props) => (
  <PageWrapper title="开票规则" navigation={navigation}>
    <BottomBar style={styles.page}>
      <ScrollView>
        <Text style={styles.title}>商家开票规则说明</Text>
        <Text style={styles.text}>前提：维修厂在栩岚汽配平台的采购订单是开票订单。</Text>
        <Text style={styles.text}>开票时间：商家按月(每月对账完成后)给维修厂开具发票。</Text>
        <Text style={[styles.text, styles.apart]}>商家开票规则：</Text>
        {rules.map((rule) => (
          <Text key={rule} style={styles.rule}>
            {rule}
          </Text>
        ))}
        <Text style={[styles.rule, styles.choice]}>2.1）维修厂可向商家申请将账单转不开票或开普通发票；</Text>
        <Text style={[styles.rule, styles.choice]}>2.2）维修厂可继续累积发票金额，但最多仅可累积3个月。</Text>
      </ScrollView>
    </BottomBar>
  </PageWrapper>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: getRealSize(20) },
  title: { marginTop: getRealSize(28), fontSize: getRealSize(30), fontWeight: 'bold', color: TextColor.MAIN_TEXT },
  text: {
    marginTop: getRealSize(12),
    fontSize: getRealSize(27),
    lineHeight: getRealSize(40),
    color: TextColor.MAIN_TEXT,
  },
  apart: { marginTop: getRealSize(26) },
  rule: {
    marginTop: getRealSize(8),
    fontSize: getRealSize(25),
    lineHeight: getRealSize(38),
    color: TextColor.MAIN_TEXT,
  },
  choice: { paddingLeft: getRealSize(12), color: TextColor.REMARK_TEXT_DARK },
});
