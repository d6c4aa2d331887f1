import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { Choice } from '#/features/accident/Choice';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';
import { Text } from '#/ui/text/Text';
import type { FollowUpInfo } from './caseService';
import { isComplete, questionsOf } from './followUp';

type Props = {
  visible: boolean;
  onPressClose: () => void;
  onPressConfirm: (info: FollowUpInfo) => void;
};

const Question = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.question}>
    <Text style={styles.label}>
      <Text style={styles.star}>*</Text>
      {label}
    </Text>
    {children}
  </View>
);

/** Asks anew for each opening: it lives only as long as the dialog is there. */
const FollowUpForm = ({ visible, onPressClose, onPressConfirm }: Props) => {
  const [info, setInfo] = useState<FollowUpInfo>({ remark: '', rejectRepair: 0 });
  const { rejectRepair, repairVisitStatus, needTrailer } = info;
  const { asksWill, asksTrailer } = questionsOf(info);
  const change = (changed: Partial<FollowUpInfo>) => setInfo((current) => ({ ...current, ...changed }));

  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.title}>跟进情况</Text>
        <Touchable aria-label="关闭" hitSlop={touchReach(EXIT, EXIT)} onPress={onPressClose} style={styles.exit}>
          <Image source={CommonImage.exit} style={styles.exitIcon} />
        </Touchable>
      </View>
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <View style={styles.band}>
          <Choice
            text="拒绝本次维修"
            isChosen={rejectRepair === 1}
            onPress={() => change({ rejectRepair: rejectRepair ? 0 : 1 })}
          />
        </View>
        {asksWill ? (
          <Question label="客户意愿：">
            <Choice
              text="接受"
              isChosen={repairVisitStatus === 'ACCEPT_REPAIR'}
              onPress={() => change({ repairVisitStatus: 'ACCEPT_REPAIR' })}
            />
            <Choice
              text="拒绝"
              isChosen={repairVisitStatus === 'REJECT_REPAIR'}
              onPress={() => change({ repairVisitStatus: 'REJECT_REPAIR' })}
            />
          </Question>
        ) : null}
        {asksTrailer ? (
          <Question label="需要拖车：">
            <Choice text="是" isChosen={needTrailer === 1} onPress={() => change({ needTrailer: 1 })} />
            <Choice text="否" isChosen={needTrailer === 0} onPress={() => change({ needTrailer: 0 })} />
          </Question>
        ) : null}
        <Question label="备注：">
          <ZuInputItem
            multiline
            holdOuterValue
            maxLength={100}
            inputAccessibilityLabel="备注"
            placeholder="输入备注，请勿输入特殊表情"
            placeholderTextColor={TextColor.COLOR_C8C9CC}
            textAlignVertical="top"
            fontSize={getRealSize(28)}
            value={info.remark}
            onChangeText={(remark) => change({ remark })}
            style={styles.box}
            inputStyle={styles.input}
          />
        </Question>
        <Text style={styles.limit}>100字以内</Text>
      </ScrollView>
      <View style={styles.foot}>
        <ZuButton
          text="确定"
          disabled={!isComplete(info)}
          // A sheet on its way out takes no second press.
          onPress={visible ? () => onPressConfirm(info) : undefined}
          style={styles.button}
        />
      </View>
    </View>
  );
};

/** Records what the customer of a case has said. */
export const AccidentPendingModal = (props: Props) => (
  <ZuModal visible={props.visible} direction="bottom" topSafeArea={false} requestClose={props.onPressClose}>
    <FollowUpForm {...props} />
  </ZuModal>
);

const EXIT = getRealSize(28);
const ROUNDING = getRealSize(32);

const styles = StyleSheet.create({
  sheet: {
    // With the keyboard up, little of a small phone is left.
    flexShrink: 1,
    minHeight: getRealSize(667),
    maxHeight: getRealSize(1100),
    paddingBottom: getRealSize(20),
    borderTopLeftRadius: ROUNDING,
    borderTopRightRadius: ROUNDING,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  head: { justifyContent: 'center', height: getRealSize(104) },
  title: { fontSize: getRealSize(36), fontWeight: 'bold', textAlign: 'center', color: TextColor.COLOR_2A2A2B },
  exit: { position: 'absolute', right: getRealSize(32) },
  exitIcon: { width: EXIT, height: EXIT },
  band: { paddingHorizontal: getRealSize(32), paddingVertical: getRealSize(24), backgroundColor: '#FD86291A' },
  question: {
    flexDirection: 'row',
    gap: getRealSize(56),
    paddingHorizontal: getRealSize(32),
    paddingTop: getRealSize(32),
  },
  label: {
    width: getRealSize(170),
    marginRight: -getRealSize(52),
    fontSize: getRealSize(28),
    color: TextColor.COLOR_2A2A2B,
  },
  star: { color: TextColor.COLOR_E51E1E },
  box: { height: getRealSize(180), backgroundColor: ViewColor.CONTENT_GRAY },
  input: { height: '100%', padding: getRealSize(16) },
  limit: {
    marginTop: getRealSize(8),
    marginRight: getRealSize(32),
    fontSize: getRealSize(24),
    textAlign: 'right',
    color: TextColor.COLOR_969799,
  },
  foot: { alignItems: 'center', paddingTop: getRealSize(24) },
  button: { height: getRealSize(80) },
});
