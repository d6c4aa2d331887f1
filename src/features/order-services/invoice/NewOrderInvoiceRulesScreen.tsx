import { or, paramsOf, type Read, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { InvoiceRules } from './InvoiceRules';

const readParams = paramsOf({
  /** Yuan from which on the store makes out invoices. */
  limitAmount: or(text, ''),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    NewOrderInvoiceRules: Read<typeof readParams>;
  }
}

/** The rules of one store. */
export const NewOrderInvoiceRulesScreen = ({ navigation }: ScreenProps) => {
  const { limitAmount } = readParams(navigation.state.params);
  return (
    <InvoiceRules
      navigation={navigation}
      rules={[
        `1. 维修厂向商家采购的订单总金额当月或累计3个月满${limitAmount}元时，商家随账单开具发票。`,
        `2. 维修厂向商家采购的订单总金额当月或累计3个月不满${limitAmount}元，且商家无法开票时，维修厂可作如下处理：`,
      ]}
    />
  );
};
