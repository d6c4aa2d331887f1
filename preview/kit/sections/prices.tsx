/*
 * Shows prices, highlighted texts and prompt messages with ordinary, extreme and absent values.
 * The first two sections pass their states through inPage for padding; the prompt messages go
 * without it and keep the full width.
 */
import { TextColor } from '#/theme/palette';
import { HighlightText } from '#/ui/text/HighlightText';
import { PromptMessage } from '#/ui/text/PromptMessage';
import { ZuPrice } from '#/ui/text/ZuPrice';
import { Padded } from '../Padded';
import type { Section } from '../Section';

/**
 * Rebuilds the record with the same names in the same order, each element wrapped in Padded.
 */
const inPage = (states: Section['states']) =>
  Object.fromEntries(Object.entries(states).map(([name, state]) => [name, <Padded key={name}>{state}</Padded>]));

/**
 * The samples cover the kinds of input a price may arrive as: a string, a number with three
 * decimals, a negative amount and null.
 */
export const prices: Section = {
  title: 'ZuPrice',
  states: inPage({
    普通: <ZuPrice price="1234.5" />,
    一百多万: <ZuPrice price={1234567.891} />,
    优惠: <ZuPrice price={-12.5} />,
    没有金额: <ZuPrice price={null} />,
    隐藏金额: <ZuPrice price={12345.67} showRmb={false} />,
    小号灰色: <ZuPrice price={88} leftSize={24} rightSize={24} color={TextColor.REMARK_TEXT_LIGHT} />,
  }),
};

const name = '左前门内饰板总成（带储物格、带扬声器孔）';
const colors = { color: TextColor.MAIN_TEXT, highlightColor: TextColor.RAD_TEXT, fontSize: 14 };

/**
 * The long sample joins the 20-character name to itself, and 40 characters at size 14 are too wide
 * for one line on a phone.
 */
export const highlights: Section = {
  title: 'HighlightText',
  states: inPage({
    普通: <HighlightText content="左前门" {...colors} />,
    很长: <HighlightText content={name + name} numberOfLines={1} {...colors} />,
    没有文字: <HighlightText content={null} {...colors} />,
  }),
};

/**
 * The dialogs section exports this name too, so a module that imports both needs an alias for one.
 */
export const prompts: Section = {
  title: 'PromptMessage',
  states: {
    普通: <PromptMessage message="当前列表为查询时的数据历史记录，不代表实时情况" />,
    很长: <PromptMessage message={'未能识别OE号或标名的配件，无法准确查询价格哦~'.repeat(3)} />,
  },
};
