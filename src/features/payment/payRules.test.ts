import { formatCents } from '#/core/format/money';
import { timeLeft } from './cashier/timeLeft';
import { amountOnButton, amountToPay, defaultChoice, noChoice } from './payChoice';
import { paymentInfo } from './paymentRecords';

const infoOf = (sent: object) => paymentInfo(sent) as NonNullable<ReturnType<typeof paymentInfo>>;
const credit = { creditEnable: true, creditType: 'VELKLOAN' };

test.each([
  ['by credit', { payAmount: '1,234.50', nonExclusiveAmount: 800 }, 'VELKLOAN', ['1,234.50', '800.00']],
  ['by credit, without other suppliers', { payAmount: '1,234.50' }, 'VELKLOAN', ['1,234.50', '1,234.50']],
  ['online', { payAmount: 100, payOnlinePrice: '99.00' }, 'WECHAT', ['99.00', '99.00']],
  ['online at the same price', { payAmount: 100, payOnlinePrice: 0 }, 'WECHAT', ['100.00', '100.00']],
])('what is paid %s', (_how, sent, payType, amounts) => {
  const choice = { ...noChoice, payType };
  const info = infoOf({ ...credit, ...sent });
  expect([amountToPay(info, choice), amountOnButton(info, choice)].map(formatCents)).toEqual(amounts);
});

test.each([
  ['is frozen', { creditFreeze: 'Y' }],
  ['doesn’t cover the order', { isInsufficientBalance: true }],
])('credit comes first, unless it %s: then what the platform proposes does', (_why, lock) => {
  const channels = ['A', 'B'].map((payChannelCode) => ({
    payType: 'ALIPAY',
    payProduct: 'AlipayAPP',
    payChannelType: '',
    payChannelCode,
    payChannelUniqueCode: '',
    payTypeName: '',
    select: true,
    collapse: false,
  }));
  expect(defaultChoice({ info: infoOf(credit), channels }, [])).toMatchObject({ payType: 'VELKLOAN' });
  const locked = infoOf({ ...credit, ...lock });
  expect(defaultChoice({ info: locked, channels }, [])).toMatchObject({ payType: 'ALIPAY', payChannelCode: 'B' });
  expect(defaultChoice({ info: locked, channels: [] }, [])).toEqual(noChoice);
});

test.each([
  [5_400_000, [1, 30, 0]],
  [5_399_999, [1, 29, 59]],
  [90_061_000, [25, 1, 1]],
  [100, [0, 0, 0]],
  [-5, [0, 0, 0]],
])('of %s ms are left %j', (milliseconds, left) => {
  expect(timeLeft(milliseconds)).toEqual(left);
});
