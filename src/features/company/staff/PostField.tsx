import { Image, StyleSheet } from 'react-native';
import { useAnswer } from '#/core/async/useAnswer';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { ErrorCode } from '#/core/http/ErrorCode';
import { useWaiting } from '#/core/page/useWaiting';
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
};

/** What the new member of staff will do. Posts that could not be read are asked for again at a press. */
export const PostField = ({ getPosts, chosenId, onChoose }: Props) => {
  const { shown: posts = [], load } = useAnswer(async () => ({ errorCode: ErrorCode.SUCCESS, data: await getPosts() }));
  const [isAsked, sheet] = useVisible();
  const wait = useWaiting();
  const chosen = posts.find(({ id }) => id === chosenId);

  const ask = async () => {
    if (posts.length > 0 || (await wait(load))) sheet.show();
  };

  return (
    <>
      <StaffField label={PERSONAL_CENTER.addEmployeePost}>
        <Touchable onPress={ask} style={styles.choice}>
          <Text numberOfLines={1} style={[styles.text, chosen ? null : styles.placeholder]}>
            {chosen?.name ?? PERSONAL_CENTER.addEmployeePostPlaceholder}
          </Text>
          <Image source={PersonalCenterImage.arrowBottom} resizeMode="contain" style={styles.arrow} />
        </Touchable>
      </StaffField>
      <EmployeePostContent
        visible={isAsked}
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
  placeholder: { color: TextColor.PLACEHOLDER_TEXT },
  arrow: { width: getRealSize(28), height: getRealSize(28) },
});
