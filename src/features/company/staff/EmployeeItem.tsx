import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatPhone } from '#/core/format/phoneAndCard';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Avatar } from '#/ui/pictures/Avatar';
import { Text } from '#/ui/text/Text';

type Props = {
  userName?: string | undefined;
  cellphone?: string | undefined;
  avatar?: string | undefined;
  /** What they do in the garage. */
  badge?: string | undefined;
  /** The last one of its card, whose lower end it makes. */
  isLast: boolean;
  onDelete?: (() => void) | undefined;
  /** What else can be done with them. */
  children?: ReactNode;
};

/** Somebody who works in the garage, or would like to. */
export const EmployeeItem = ({ userName, cellphone, avatar, badge, isLast, onDelete, children }: Props) => (
  <View style={[styles.row, isLast ? styles.last : null]}>
    <Avatar uri={avatar} size={AVATAR} />
    <View style={styles.texts}>
      <View style={styles.nameLine}>
        <Text numberOfLines={1} style={styles.name}>
          {userName}
        </Text>
        {badge ? (
          <View style={styles.rest}>
            <Text numberOfLines={1} style={styles.badge}>
              {badge}
            </Text>
          </View>
        ) : null}
      </View>
      <Text numberOfLines={1} style={styles.phone}>
        {formatPhone(cellphone)}
      </Text>
    </View>
    {onDelete ? (
      <Touchable aria-label={`删除${userName ?? ''}`} onPress={onDelete} style={styles.delete}>
        <Image source={PersonalCenterImage.deleteImage} resizeMode="contain" style={styles.deleteIcon} />
      </Touchable>
    ) : null}
    {children}
  </View>
);

const AVATAR = getRealSize(96);
const BADGE = getRealSize(56);
const ROUNDING = getRealSize(20);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(176),
    paddingHorizontal: getRealSize(24),
    borderBottomWidth: getRealSize(1),
    borderBottomColor: ViewColor.SPLIT_LINE,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  last: { borderBottomWidth: 0, borderBottomLeftRadius: ROUNDING, borderBottomRightRadius: ROUNDING },
  texts: { flex: 1, gap: getRealSize(12), marginHorizontal: getRealSize(20) },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12) },
  name: { flexShrink: 1, maxWidth: getRealSize(300), fontSize: getRealSize(32), color: TextColor.COLOR_2A2A2B },
  // What the name leaves: it is cut only when its badge can't be cut any more.
  rest: { flex: 1, alignItems: 'flex-start', minWidth: BADGE },
  badge: {
    minWidth: BADGE,
    maxWidth: '100%',
    paddingHorizontal: getRealSize(10),
    borderRadius: getRealSize(6),
    overflow: 'hidden',
    fontSize: getRealSize(22),
    lineHeight: getRealSize(34),
    textAlign: 'center',
    color: ACCENT,
    backgroundColor: TextColor.YELLOW_FFF1E4,
  },
  phone: { maxWidth: getRealSize(260), fontSize: getRealSize(28), color: TextColor.COLOR_969799 },
  delete: { alignItems: 'flex-end', justifyContent: 'center', width: getRealSize(88), height: getRealSize(88) },
  deleteIcon: { width: getRealSize(40), height: getRealSize(40) },
});
