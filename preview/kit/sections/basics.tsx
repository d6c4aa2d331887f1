/*
 * Shows the text component in two states: a short caption, and a long one held to a single line.
 */
import { Text } from '#/ui/text/Text';
import { Padded } from '../Padded';
import type { Section } from '../Section';

export const text: Section = {
  title: 'Text',
  states: {
    普通: (
      <Padded>
        <Text>配件确认</Text>
      </Padded>
    ),
    很长: (
      <Padded>
        <Text numberOfLines={1}>前保险杠下部格栅总成（带雷达孔、带前雾灯孔、不带拖车钩盖）左右通用</Text>
      </Padded>
    ),
  },
};
