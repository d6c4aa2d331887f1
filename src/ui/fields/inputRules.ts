import { formatBankCard, formatPhone } from '#/core/format/phoneAndCard';

const digits = (text: string) => text.replace(/\D/g, '');

/** A mobile number in groups of three, four and four digits; a country code in front of a whole number goes. */
const groupPhone = (text: string, maxLength: number) => {
  const typed = digits(text);
  const number = typed.length > 11 && typed.startsWith('861') ? typed.slice(2) : typed;
  return formatPhone(maxLength > 0 ? number.slice(0, 11) : number);
};

const groupCard = (text: string, maxLength: number) => {
  const number = digits(text);
  return formatBankCard(maxLength > 0 ? number.slice(0, maxLength) : number);
};

/** Yuan with at most two decimals; undefined for a change that would break that. */
const cleanMoney = (text: string) => {
  const typed = text.replace(/[^\d.]/g, '');
  if (typed === '.') return '0.';
  if (/^0\d/.test(typed)) return `0.${typed[1]}`;
  return /^\d*(\.\d{0,2})?$/.test(typed) ? typed : undefined;
};

type Rule = (text: string, maxLength: number) => string | undefined;

/** What an input of a type makes of a changed text before anyone hears of it; undefined refuses the change. */
const rules: Partial<Record<string, Rule>> = {
  number: digits,
  bankCard: groupCard,
  phone: groupPhone,
  identityNumber: (text) => text.replace(/\W/g, ''),
  perfectInformation: (text, maxLength) => (maxLength > 0 ? text.slice(0, maxLength) : text).replace(/ /g, ''),
  money: cleanMoney,
  numberAndAlphabet: (text) => text.replace(/[\W_]/g, ''),
  noSpaceText: (text) => text.replace(/\s/g, ''),
};

export const cleanInput = (type: string, text: string, maxLength: number) => {
  const rule = rules[type];
  return rule ? rule(text, maxLength) : text;
};
