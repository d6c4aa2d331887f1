import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuInputItem, type ZuInputItemProps } from '#/ui/fields/ZuInputItem';
import { PageWrapper } from '#/ui/page/PageWrapper';
import { Text } from '#/ui/text/Text';
import type { Stage } from './useCreation';

type Props = {
  navigation: Pick<NavigationProp, 'goBack'>;
  isComplete: boolean;
  onConfirm: () => void;
  stage: Stage;
  /** The fields. */
  children: ReactNode;
};

/** Why fields can't be changed. While somebody is being sent, that goes without saying. */
const hints: Partial<Record<Stage, string>> = {
  unsure: '员工可能已添加，信息暂不能修改；请再点“确定”查看结果，不会重复添加',
  created: '账号已创建，姓名、手机和密码不能再改；请选择岗位后点“确定”',
};

/** The form on which somebody is added to the staff. */
export const StaffForm = ({ navigation, isComplete, onConfirm, stage, children }: Props) => (
  <PageWrapper title={PERSONAL_CENTER.addEmployeeTitle} navigation={navigation}>
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
      <View style={styles.card}>
        {children}
        {hints[stage] ? <Text style={styles.hint}>{hints[stage]}</Text> : null}
        <ZuButton
          text={PERSONAL_CENTER.addEmployeeConfirm}
          disabled={!isComplete}
          onPress={onConfirm}
          style={styles.button}
        />
      </View>
    </ScrollView>
  </PageWrapper>
);

/** A grey field of the form, with its label before what is filled in. */
export const StaffField = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

type InputProps = ZuInputItemProps & {
  label: string;
  /** What stands behind the text. */
  children?: ReactNode;
};

export const StaffInput = ({ label, children, ...input }: InputProps) => (
  <StaffField label={label}>
    <ZuInputItem
      holdOuterValue
      clear
      fontSize={getRealSize(30)}
      placeholderTextColor={TextColor.PLACEHOLDER_TEXT}
      inputAccessibilityLabel={label}
      {...input}
      style={styles.input}
      inputStyle={input.editable === false ? styles.fixed : null}
    />
    {children}
  </StaffField>
);

const styles = StyleSheet.create({
  card: {
    gap: getRealSize(24),
    margin: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(100),
    paddingHorizontal: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  label: { width: getRealSize(100), fontSize: getRealSize(30), color: TextColor.COLOR_2A2A2B },
  input: { backgroundColor: ViewColor.ZU_TRANSPARENT },
  fixed: { color: TextColor.COLOR_969799 },
  hint: { fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.DARK_YELLOW },
  button: { width: getRealSize(662), marginTop: getRealSize(40) },
});
