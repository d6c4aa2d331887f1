import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { emojiSequence } from './emoji';

/** What typed and pasted texts are held against. The patterns with the flag "g" are for finding every match. */
export const PatternMap = {
  userLoginName: /^[A-Za-z0-9]{1,26}$/,
  mobilephone: /^1\d{10}$/,
  telephone: /^\d(-|\d)+\d$/,
  email: /^(\w+)(\.\w+)*@(\w+)(\.\w+)*.(\w+)$/i,
  /** At least three of: capitals, small letters, digits, signs. */
  password: /^(?![A-Za-z]+$)(?![A-Z\d]+$)(?![A-Z\W]+$)(?![a-z\d]+$)(?![a-z\W]+$)(?![\d\W]+$)\S{8,26}$/,
  partNumber: /^[A-Za-z0-9\s.\-\\/]{1,50}$/,
  vinCode: /^[0-9a-zA-Z]*$/,
  price: /^[0-9]+([.]{1}[0-9]+){0,1}$/,
  identityNumber: /^\d{17}(\d|x)$/i,
  /** Picture codes of chat texts. */
  emoji: /imicon\d+/g,
  Chinese: /^[\u4E00-\u9FFF]+$/,
  number: /^[0-9]+.?[0-9]*$/,
  /** What pasted part numbers bring along. */
  allSpaceQuotation: /[ '"”“’‘（）()~|@!！$<]/g,
  allSpaceLineQuotation: /[ '"”“’‘（）()~|@!！$<\n]/g,
  /** What stands between pasted part numbers. */
  allTapLineSplit: /[\r\n\t+/、,，；;.。：:]/g,
  allSquare: /[^\u0020-\u9FA5]|\[[^\]]+\]/g,
  plate:
    /^([京津沪渝冀豫云辽黑湘皖鲁新苏浙赣鄂桂甘晋蒙陕吉闽贵粤青藏川宁琼]{1}[a-zA-Z]{1}[a-hj-np-zA-HJ-NP-Z0-9]{4,5}[a-hj-np-zA-HJ-NP-Z0-9挂学警港澳]{1})/,
  emojiBlank: new RegExp(`${emojiSequence}|\\s|[\\u4E00-\\u9FA5]`, 'gu'),
} as const;

export type PatternName = keyof typeof PatternMap;

/** Tests a text against the pattern that it is given under: `regExpTester({ mobilephone })`. */
export const regExpTester = (named: Partial<Record<PatternName, string | null>> = {}) => {
  if (!isPlainObject(named)) throw new Error('请传入对象');
  const [name, text] = Object.entries(named)[0] ?? [];
  if (name === undefined) throw new Error('请传入需要检测的对象');
  if (!Object.hasOwn(PatternMap, name)) throw new Error(`仅支持检测${Object.keys(PatternMap).join('|')}`);
  // A copy: a pattern for every match goes on where it last stood.
  return new RegExp(PatternMap[name as PatternName]).test(text ?? '');
};
