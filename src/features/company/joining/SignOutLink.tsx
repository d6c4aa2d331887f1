import { StyleSheet } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { useAppDispatch } from '#/store/AppStore';
import { signOut } from '#/store/userActions';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** The way out for a user who belongs to no garage. */
export const SignOutLink = () => {
  const dispatch = useAppDispatch();
  return (
    <Touchable onPress={() => dispatch(signOut())} style={styles.link}>
      <Text style={styles.text}>{PERSONAL_CENTER.logout}</Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', justifyContent: 'center', height: getRealSize(88) },
  text: { fontSize: getRealSize(32), color: TextColor.REMARK_TEXT_DARK },
});
