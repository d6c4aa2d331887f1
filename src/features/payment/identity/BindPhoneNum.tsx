/*
 * Draws the form shared by the pages that prove a phone and that bind one: a phone row, a code
 * row, an optional link and the buttons. The component keeps no state. What is typed goes up
 * through the callbacks, and the caller answers with buttonDisable, so the rules for a complete
 * form belong to the page. A title, link or sign-out button that isn't asked for takes no room, as
 * nothing is rendered for it.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Text } from '#/ui/text/Text';
import { PhoneNumber } from './PhoneNumber';
import { VerificationCode } from './VerificationCode';

type Props = {
  title?: string;
  /**
   * May be left out even where a phone is typed: BindPhoneNumScreen passes none and keeps what
   * onChangeValue reports.
   */
  phoneNumber?: string;
  PhoneNumberEditable?: boolean;
  phoneNumberAutoFocus?: boolean;
  /**
   * Of use where the phone can be edited; AuthenticationScreen shows a fixed number and leaves it
   * out.
   */
  onChangeValue?: (phone: string) => void;
  VerificationAutoFocus?: boolean;
  /** Asks for a code; gives whether one was sent. */
  getVerifyCode: () => Promise<boolean>;
  onChangeVerificationCode: (code: string) => void;
  /** The text of a link under the rows. */
  content?: string;
  /**
   * Reached through the link, so it does nothing while content is empty.
   */
  onPressContent?: () => void;
  buttonTitle: string;
  onPressButton: () => void;
  /**
   * Concerns the main button; the one for signing out stays usable whatever has been typed.
   */
  buttonDisable: boolean;
  /** Offers to sign out. */
  isShowBack?: boolean;
  /**
   * Has an effect together with isShowBack, which draws its button.
   */
  logout?: () => void;
};

/** A phone and the code that was sent to it. */
export const BindPhoneNum = ({
  title = '',
  phoneNumber = '',
  PhoneNumberEditable = true,
  phoneNumberAutoFocus = false,
  onChangeValue,
  VerificationAutoFocus = false,
  getVerifyCode,
  onChangeVerificationCode,
  content = '',
  onPressContent,
  buttonTitle,
  onPressButton,
  buttonDisable,
  isShowBack = false,
  logout,
}: Props) => (
  <View style={styles.form}>
    {title ? (
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    ) : null}
    <PhoneNumber
      phoneNumber={phoneNumber}
      editable={PhoneNumberEditable}
      autoFocus={phoneNumberAutoFocus}
      onChangeValue={onChangeValue}
    />
    <VerificationCode
      autoFocus={VerificationAutoFocus}
      getVerifyCode={getVerifyCode}
      onChangeVerificationCode={onChangeVerificationCode}
    />
    {content ? (
      <Touchable onPress={onPressContent} style={styles.link}>
        <Text style={styles.linkText}>{content}</Text>
      </Touchable>
    ) : null}
    <View style={styles.buttons}>
      <ZuButton shadow text={buttonTitle} disabled={buttonDisable} onPress={onPressButton} />
      {isShowBack ? <ZuButton shadow type="lightGray" text="退出登录" onPress={logout} /> : null}
    </View>
  </View>
);

/**
 * The gap between the buttons shows when both are there; with the main button alone it adds no
 * space.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: getRealSize(30) },
  title: { marginTop: getRealSize(40), fontSize: getRealSize(36), fontWeight: 'bold', color: TextColor.MAIN_TEXT },
  link: { alignSelf: 'flex-start', paddingVertical: getRealSize(24) },
  linkText: { fontSize: getRealSize(26), color: TextColor.ZU_BLUE },
  buttons: { alignItems: 'center', gap: getRealSize(32), marginTop: getRealSize(80), marginBottom: getRealSize(40) },
});
