import { Text } from '#/ui/Text';
import type { Section } from '../Section';

export const text: Section = {
  title: 'Text',
  states: {
    普通: <Text>配件确认</Text>,
    很长: <Text numberOfLines={1}>前保险杠下部格栅总成（带雷达孔、带前雾灯孔、不带拖车钩盖）左右通用</Text>,
  },
};
