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

type Props = {
  navigation: Pick<NavigationProp, 'goBack'>;
  isComplete: boolean;
  onConfirm: () => void;
  /** Why some of the fields can't be changed. */
  hint: string | false;
  /** The fields. */
  children: ReactNode;
};

/** The form on which somebody is added to the staff. */
export const StaffForm = ({ navigation, isComplete, onConfirm, hint, children }: Props) => (
  <PageWrapper title={PERSONAL_CENTER.addEmployeeTitle} navigation={navigation}>
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
      <View style={styles.card}>
        {children}
        {hint ? <Text style={styles.hint}>{hint}</Text> : null}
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
