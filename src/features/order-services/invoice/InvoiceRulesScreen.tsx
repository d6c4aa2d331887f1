import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { InvoiceRules } from './InvoiceRules';

const rules: [string, string] = [
  '1. 维修厂向商家采购的订单总金额当月或累计3个月满1000元时，商家随账单开具发票。',
  '2. 维修厂向商家采购的订单总金额当月或累计3个月不满 1000元，且商家无法开票时，维修厂可作如下处理：',
];

/** The rules that most stores follow. */
export const InvoiceRulesScreen = ({ navigation }: ScreenProps) => (
  <InvoiceRules navigation={navigation} rules={rules} />
);
