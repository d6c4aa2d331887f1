const names = new Map([
  ['LOAN', '白条'],
  ['CASH', '现付'],
  ['CREDIT', '挂账'],
]);

/** "LOAN,CASH" as the user reads it. */
export const parsePayments = (payment = '') =>
  payment
    .split(',')
    .flatMap((kind) => names.get(kind) ?? [])
    .join(',');
