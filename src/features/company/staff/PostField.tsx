import { Image, StyleSheet } from 'react-native';
import { useAnswer } from '#/core/async/useAnswer';
import { CONSTAN_DATA_LOADING, PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { ErrorCode } from '#/core/http/ErrorCode';
import { TextColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { useVisible } from '#/ui/dialogs/useVisible';
import { Text } from '#/ui/text/Text';
import { EmployeePostContent, type Post } from './EmployeePostContent';
import { StaffField } from './StaffForm';

type Props = {
  /** Gives the posts that there are; none when the platform refuses to say. */
  getPosts: () => Promise<Post[]>;
  chosenId: string | undefined;
  onChoose: (id: string) => void;
  /** It can't be changed for now. */
  isFixed?: boolean;
};

/** What the new member of staff will do. Posts that could not be read are asked for again at a press. */
export const PostField = ({ getPosts, chosenId, onChoose, isFixed = false }: Props) => {
  const {
    shown: posts = [],
    isLoading,
    isError,
    load,
  } = useAnswer(async () => ({ errorCode: ErrorCode.SUCCESS, data: await getPosts() }));
  const [isAsked, sheet] = useVisible();
  const chosen = posts.find(({ id }) => id === chosenId);

  const ask = () => {
    sheet.show();
    if (posts.length === 0 && !isLoading) load();
  };
  const isAwaited = isAsked && isLoading;

  return (
    <>
      <StaffField label={PERSONAL_CENTER.addEmployeePost}>
        <Touchable onPress={isFixed ? undefined : ask} style={styles.choice}>
          <Text
            numberOfLines={1}
            style={[styles.text, isFixed ? styles.fixed : null, chosen ? null : styles.placeholder]}
          >
            {chosen?.name ?? (isAwaited ? CONSTAN_DATA_LOADING : PERSONAL_CENTER.addEmployeePostPlaceholder)}
          </Text>
          <Image source={PersonalCenterImage.arrowBottom} resizeMode="contain" style={styles.arrow} />
        </Touchable>
      </StaffField>
      <EmployeePostContent
        visible={isAsked && !isLoading && !isError}
        onClose={sheet.hide}
        list={posts}
        currentEmployeeLabelId={chosenId}
        handlePostItem={onChoose}
      />
    </>
  );
};

const styles = StyleSheet.create({
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
  text: { flex: 1, fontSize: getRealSize(30), color: TextColor.COLOR_2A2A2B },
  fixed: { color: TextColor.COLOR_969799 },
  placeholder: { color: TextColor.PLACEHOLDER_TEXT },
  arrow: { width: getRealSize(28), height: getRealSize(28) },
});
