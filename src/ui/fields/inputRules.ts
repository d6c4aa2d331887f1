import { formatBankCard, formatPhone } from '#/core/format/phoneAndCard';

const digits = (text: string) => text.replace(/\D/g, '');

/** Without the country code, which a whole number can be pasted with. */
const mobileDigits = (text: string) => {
  const typed = digits(text);
  return typed.length > MOBILE && typed.startsWith('861') ? typed.slice(2) : typed;
};
const MOBILE = 11;

/** Yuan with at most two decimals; undefined for a change that would break that. */
const cleanMoney = (text: string) => {
  const typed = text.replace(/[^\d.]/g, '');
  if (typed === '.') return '0.';
  if (/^0\d/.test(typed)) return `0.${typed[1]}`;
  return /^\d*(\.\d{0,2})?$/.test(typed) ? typed : undefined;
};

/**
 * What is too much goes from the end of what was put in, as with a phone's own limit: the text behind it stays whole. What
 * replaces a text may end like it by chance, and owes it nothing.
 */
const cut = (text: string, former: string, most: number) => {
  if (most <= 0 || text.length <= most) return text;
  let ahead = 0;
  while (ahead < former.length && text[ahead] === former[ahead]) ahead += 1;
  const rest = former.slice(ahead);
  const behind = rest.length <= most && text.endsWith(rest) ? rest : '';
  return text.slice(0, most - behind.length) + behind;
};

/** `former` is the text before its change; `most` characters may be left of it, any number with 0. */
type Rule<Text = string | undefined> = (text: string, former: string, most: number) => Text;

const limited =
  (clean: (text: string) => string): Rule<string> =>
  (text, former, most) =>
    cut(clean(text), clean(former), most);

const digitsWithin = limited(digits);
export const mobileWithin = limited(mobileDigits);

/**
 * What an input of a type makes of a changed text before anyone hears of it; undefined refuses the change. Each rule keeps
 * to the limit itself: the phone's own would cut a text before it is cleaned.
 */
export const inputRules: Partial<Record<string, Rule>> = {
  number: digitsWithin,
  mobile: mobileWithin,
  bankCard: (text, former, most) => formatBankCard(digitsWithin(text, former, most)),
  // The blanks between its groups don't count.
  phone: (text, former, most) => formatPhone(mobileWithin(text, former, most && MOBILE)),
  identityNumber: limited((text) => text.replace(/\W/g, '')),
  perfectInformation: limited((text) => text.replace(/ /g, '')),
  money: (text, former, most) => {
    const amount = cleanMoney(text);
    return amount && cut(amount, former, most);
  },
  numberAndAlphabet: limited((text) => text.replace(/[\W_]/g, '')),
  noSpaceText: limited((text) => text.replace(/\s/g, '')),
};
