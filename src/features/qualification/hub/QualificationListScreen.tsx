/*
 * Lists what a certification brings and how far each part is. hubRows computes the rows from the
 * qualificationInfo in the store, while useHub dispatches the refresh of that info and provides
 * the reminder. A row names its action by a word, which this page looks up in `presses`, so
 * hubRows needs to know nothing of navigation.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealDP } from '#/core/device/size';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useAppSelector } from '#/store/AppStore';
import { ACCENT, IconColor, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { Placeholder } from '#/ui/states/Placeholder';
import { Text } from '#/ui/text/Text';
import { type HubRow, hubRows, isSubmitted } from './hubRows';
import { useHub } from './useHub';

/**
 * The arrow and the press are independent: a garage without credit gets a credit row that can be
 * pressed but has no arrow. An urgent row turns both its status and its arrow red.
 */
const Row = ({ row, onPress }: { row: HubRow; onPress?: (() => void) | undefined }) => {
  const { icon, title, subText, status, isUrgent, hasArrow } = row;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <IconFont name={icon} size={getRealDP(150)} color={ACCENT} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subText}>{subText}</Text>
      </View>
      <Text style={[styles.status, isUrgent ? styles.urgent : null]}>{status}</Text>
      {hasArrow ? (
        <IconFont name="arrow-right" size={getRealDP(34)} color={isUrgent ? TextColor.RED_TEXT : IconColor.CIRCLE} />
      ) : null}
    </Touchable>
  );
};

/** How far the garage's certification is, and what it brings. */
export const QualificationListScreen = ({ navigation }: ScreenProps) => {
  const info = useAppSelector(({ user }) => user.qualificationInfo);
  // Both conditions have to hold. With the status '申请开通' and isShowLimit true, the credit row
  // stays.
  const isCreditHidden = useAppSelector(
    ({ user: { creditInfo } }) => creditInfo.status === '申请开通' && !creditInfo.isShowLimit,
  );
  const { remind, read, isError } = useHub(navigation);
  // isError needs a failed first answer. Before any answer the rows are drawn from the store, and
  // once a read has succeeded a later failure leaves them in place.
  if (isError) return <Placeholder isError onRefresh={read} />;

  const presses = {
    certify: () => {
      const { certificateStatus } = info;
      // Every status but UNAUDITED and APPROVE, an absent one included, leads to the first step.
      // That page gets the status along, to tell a refusal from a first attempt.
      if (isSubmitted(certificateStatus)) navigation.navigate(ExtraRouteNames.QualificationDetail);
      else navigation.navigate(ExtraRouteNames.Qualification, { statusVal: certificateStatus });
    },
    remind,
  };

  // A row without `press` gets undefined as its onPress. Titles serve as keys, so no two rows may
  // share one.
  return (
    <ScrollView style={styles.page}>
      <View style={styles.list}>
        {hubRows(info, isCreditHidden).map((row) => (
          <Row key={row.title} row={row} onPress={row.press && presses[row.press]} />
        ))}
      </View>
    </ScrollView>
  );
};
QualificationListScreen.navigationOptions = () => createNavigationOptions('认证资料');

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f0f2f4' },
  list: { marginTop: getRealDP(25), backgroundColor: ViewColor.ZU_WHITE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealDP(240),
    paddingHorizontal: getRealDP(36),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.SPLIT_LINE,
  },
  texts: { flex: 1, gap: getRealDP(12), marginHorizontal: getRealDP(30) },
  title: { fontSize: getRealDP(45), color: TextColor.KEY_TEXT },
  subText: { fontSize: getRealDP(38), color: TextColor.GREY_TEXT },
  status: { marginRight: getRealDP(12), fontSize: getRealDP(38), color: TextColor.GREY_TEXT },
  urgent: { color: TextColor.RED_TEXT },
});
