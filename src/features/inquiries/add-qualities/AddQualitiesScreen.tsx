/*
 * Shows the qualities of an inquiry in two groups, those that can still be added and those that
 * are fixed, and submits the user's choice. The route's params fill the state once; from then on
 * `qualities` says what the inquiry asks for and `chosen` what is selected. `useAppendQualities`
 * does the sending and answers through callbacks: success moves the added ones to the fixed group
 * and returns to the inquiry, while an ended inquiry and a refusal with a reason each open a
 * dialog.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { flag, listOf, numberOrText, or, paramsOf, type Read, record, text } from '#/core/format/readers';
import { InquiryRouteHandler } from '#/core/host/InquiryRouteHandler';
import { navigateToTabs } from '#/core/navigation/hostTabs';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import type { InquiryId } from '#/services/ids';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useMessage } from '#/ui/dialogs/useMessage';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { BottomBar } from '#/ui/page/BottomBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Text } from '#/ui/text/Text';
import { QualityItem } from './QualityItem';
import { useAppendQualities } from './useAppendQualities';

/**
 * Without a name the text is empty, and without `checked` the quality counts as one that can be
 * added.
 */
const quality = record({ qualityId: numberOrText, qualityName: or(text, ''), checked: or(flag, false) }, 'qualityId');

const readParams = paramsOf({
  inquiryId: or(text<InquiryId>, ''),
  carModelName: or(text, ''),
  /** `checked` are those that the inquiry asks for already. */
  qualityData: or(listOf(quality), []),
});

/**
 * Merges this page into the shared interface. The type is taken from the reader, so a change to
 * what is read changes what callers have to pass.
 */
declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    AddQualities: Read<typeof readParams>;
  }
}

/** The tab where a new inquiry begins. */
const NEW_INQUIRY = 0;

/** Asks for more qualities of the parts of an inquiry that is under way. */
export const AddQualitiesScreen = ({ navigation }: ScreenProps) => {
  // The initialiser runs on the first render only, so the inquiry stays the same for as long as
  // the page is mounted, even if the params change.
  const [{ inquiryId, carModelName, qualityData }] = useState(() => readParams(navigation.state.params));
  // Begins as the list from the params and is then kept here, because an addition changes
  // `checked` without new params arriving.
  const [qualities, setQualities] = useState(qualityData);
  // Ids in the order of the presses. What is sent follows the order of `qualities` instead, since
  // submitting filters that list.
  const [chosen, setChosen] = useState<(number | string)[]>([]);
  const [isOver, over] = useVisible();
  const [refusal, refused] = useMessage();
  // Used after a success and also by the button of the alert for an ended inquiry, as both lead
  // back to the same place.
  const toInquiry = () =>
    InquiryRouteHandler.returnToInquiryDetail(navigation, { inquiryId, fromScreen: 'AddQualities' });
  const submit = useAppendQualities({
    inquiryId,
    onOver: over.show,
    onRefused: refused.show,
    // `added` can hold more than the present choice. If DISMANTLED was sent and its answer lost,
    // and then OTHER alone is submitted, both arrive here and both have to become fixed.
    onDone: (added) => {
      const ids = added.map(({ qualityId }) => qualityId);
      // The updater form works on the latest list, since this runs after several requests.
      // Qualities that were not added keep their object.
      setQualities((all) => all.map((one) => (ids.includes(one.qualityId) ? { ...one, checked: true } : one)));
      // Empties the choice, which disables the button. Otherwise a user who comes back to this
      // page could submit ids that are already in the fixed group.
      setChosen([]);
      toInquiry();
    },
  });

  // A second press takes the id out again. Both ways build a new array, because React skips the
  // render when the state is the same object.
  const toggle = (id: number | string) =>
    setChosen(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);

  // Both groups are filtered from the one list by `checked`, so a quality is in exactly one of
  // them. The fixed ones get no `onPress`. Submitting passes whole qualities and not just ids,
  // because the names are needed to look an addition up in the inquiry.
  return (
    <SafeAreaContainer>
      <ZuNavigation
        navigation={navigation}
        navigationTitle={carModelName}
        leftNavigationSection={<View />}
        rightNavigationSection={
          <Touchable hitSlop={getRealSize(24)} onPress={() => navigation.goBack()}>
            <Text style={styles.cancel}>取消</Text>
          </Touchable>
        }
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.heading}>可追加</Text>
        <View style={styles.qualities}>
          {qualities
            .filter(({ checked }) => !checked)
            .map(({ qualityId, qualityName }) => (
              <QualityItem
                key={qualityId}
                text={qualityName}
                look={chosen.includes(qualityId) ? 'chosen' : 'open'}
                onPress={() => toggle(qualityId)}
              />
            ))}
        </View>
        <View style={styles.line} />
        <Text style={styles.heading}>
          已选中<Text style={styles.note}>（不可修改）</Text>
        </Text>
        <View style={styles.qualities}>
          {qualities
            .filter(({ checked }) => checked)
            .map(({ qualityId, qualityName }) => (
              <QualityItem key={qualityId} text={qualityName} look="fixed" />
            ))}
        </View>
      </ScrollView>
      <BottomBar style={styles.foot}>
        <ZuButton
          text="提交"
          disabled={chosen.length === 0}
          onPress={() => submit(qualities.filter(({ qualityId }) => chosen.includes(qualityId)))}
        />
      </BottomBar>
      <ZuConfirm
        {...refusal}
        title="提示"
        buttons={[{ text: '返回' }, { text: '发布新询价', onPress: () => navigateToTabs(NEW_INQUIRY) }]}
      />
      <ZuAlertTinted
        visible={isOver}
        hideModal={over.hide}
        isAutoCloseModal={false}
        title="追加失败"
        content="询价单已失效"
        buttonText="我知道了"
        onPress={toInquiry}
      />
    </SafeAreaContainer>
  );
};

/**
 * `gap` also parts the lines of qualities that wrap, so the items need no margins of their own.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  cancel: { fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  content: { gap: getRealSize(28), padding: getRealSize(32) },
  heading: { fontSize: getRealSize(30), fontWeight: '500', color: TextColor.MAIN_TEXT },
  note: { fontSize: getRealSize(24), fontWeight: 'normal', color: TextColor.REMARK_TEXT_LIGHT },
  qualities: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(28) },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: ViewColor.SPLIT_LINE },
  foot: { alignItems: 'center', paddingVertical: getRealSize(12) },
});
