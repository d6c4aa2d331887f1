/*
 * Shows a hint with the amount a store asks for before it invoices and the amount still missing,
 * or renders nothing. The hint links to the invoice rules and hands them the same limitAmount.
 */
import { StyleSheet } from 'react-native';
import { leadingNumber } from '#/core/format/numbers';
import { Navigation } from '#/core/navigation/Navigation';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { StoreHint } from '#/features/order-services/StoreHint';
import type { StoreLabel } from '#/features/order-services/settle/settleService';
import { Text } from '#/ui/text/Text';

/**
 * Values of openInvoiceType that let the hint appear; a missing type is looked up as '' and finds
 * no match.
 */
const invoicing = ['BOTH', 'YES'];

/** How much is still missing until a store writes an invoice; nothing where it asks for no amount. */
export const InvoiceInfo = ({ label }: { label: StoreLabel | undefined }) => {
  const { show, limitAmount, avaiAmount } = label?.invoiceInfo ?? {};
  // Both amounts stand in the sentence, so one that yields NaN is enough to hide it.
  const hasLimit = [limitAmount, avaiAmount].every((amount) => !Number.isNaN(leadingNumber(amount)));
  if (!show || !hasLimit || !invoicing.includes(label?.openInvoiceType ?? '')) return null;
  return (
    <StoreHint
      tag="开票"
      link="开票规则"
      onPress={() => Navigation.navigate(ExtraRouteNames.NewOrderInvoiceRules, { limitAmount })}
    >
      <Text>
        本店累计满{limitAmount}元可开票，还差<Text style={styles.missing}>{avaiAmount}</Text>元
      </Text>
    </StoreHint>
  );
};

const styles = StyleSheet.create({ missing: { fontWeight: 'bold' } });
