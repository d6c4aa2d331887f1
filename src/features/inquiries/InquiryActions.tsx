import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton, type ZuButtonProps } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';
import { Text } from '#/ui/text/Text';

type ActionProps = {
  text: string;
  picture: ImageSourcePropType;
  /** A count; beyond 99 it says no more than that. */
  badge?: number | undefined;
  disabled?: boolean;
  onPress: () => void;
};

const Action = ({ text, picture, badge, disabled = false, onPress }: ActionProps) => (
  <Touchable aria-disabled={disabled} disabled={disabled} style={styles.action} onPress={onPress}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <Text style={[styles.text, disabled ? styles.grey : null]}>{text}</Text>
    {badge === undefined ? null : (
      <View style={styles.badge}>
        <Text style={styles.badgeText}>{badge > 99 ? '99+' : badge}</Text>
      </View>
    )}
  </Touchable>
);

type Props = {
  actions: (ActionProps | false)[];
  main: Pick<ZuButtonProps, 'text' | 'contentSection' | 'disabled' | 'isCanPress' | 'onPress'> & { width?: number };
};

/** What can be done with the inquiry, the main thing at the right. */
export const InquiryActions = ({ actions, main: { width = getRealSize(300), ...main } }: Props) => (
  <BottomBar style={styles.bar}>
    {actions.map((action) => (action ? <Action key={action.text} {...action} /> : null))}
    <View style={styles.main}>
      <ZuButton {...main} style={[styles.button, { width }]} />
    </View>
  </BottomBar>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(100),
    paddingHorizontal: getRealSize(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.SPLIT_LINE,
  },
  action: { minWidth: getRealSize(124), height: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: getRealSize(44), height: getRealSize(44) },
  text: { marginTop: getRealSize(4), fontSize: getRealSize(22), color: TextColor.COLOR_2A2A2B },
  grey: { color: TextColor.COLOR_C8C9CC },
  badge: {
    position: 'absolute',
    top: getRealSize(2),
    left: getRealSize(70),
    minWidth: getRealSize(32),
    height: getRealSize(32),
    paddingHorizontal: getRealSize(6),
    borderRadius: getRealSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TextColor.COLOR_F95C28,
  },
  badgeText: { fontSize: getRealSize(20), lineHeight: getRealSize(28), color: TextColor.WHITE_TEXT },
  main: { flex: 1, alignItems: 'flex-end', paddingRight: getRealSize(12) },
  button: { height: getRealSize(80), borderRadius: getRealSize(40) },
});
