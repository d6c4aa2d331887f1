import { StyleSheet } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';

export const expandText = (isExpand: boolean) => (isExpand ? '收起详情' : '展开详情');

type Props = { isExpand: boolean; onChange: () => void };

/** The bar under a store's inquiries that shows their parts in full, or in short again. */
export const ExpandOrderButton = ({ isExpand, onChange }: Props) => (
  <Touchable aria-expanded={isExpand} onPress={onChange} style={styles.bar}>
    <Text style={styles.text}>{expandText(isExpand)}</Text>
    <IconFont
      name={isExpand ? 'arrow-right' : 'arrow-left'}
      size={getRealSize(20)}
      color={TextColor.REMARK_TEXT_DARK}
      style={styles.arrow}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(8),
    height: getRealDP(120),
  },
  text: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  arrow: { transform: [{ rotate: '-90deg' }] },
});
