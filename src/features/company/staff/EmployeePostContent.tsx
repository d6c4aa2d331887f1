import { Fragment } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { getMediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';

/** What somebody does in the garage: a post, a role or a position, whichever the platform calls it. */
export type Post = { id: string; name: string };

type Props = {
  visible: boolean;
  onClose: () => void;
  list: Post[];
  currentEmployeeLabelId?: string | undefined;
  /** The sheet has closed by then. */
  handlePostItem: (id: string) => void;
};

/** One post of several, at the lower edge of the screen. */
export const EmployeePostContent = ({ visible, onClose, list, currentEmployeeLabelId, handlePostItem }: Props) => (
  <ZuModal visible={visible} direction="bottom" topSafeArea={false} requestClose={onClose}>
    <View style={styles.panel}>
      <Text style={styles.title}>{PERSONAL_CENTER.addEmployeePostPlaceholder}</Text>
      <ScrollView bounces={false}>
        {list.map(({ id, name }, index) => (
          <Fragment key={id}>
            {index ? <View style={styles.line} /> : null}
            <Touchable
              accessibilityRole="radio"
              aria-checked={id === currentEmployeeLabelId}
              onPress={() => {
                onClose();
                handlePostItem(id);
              }}
              style={styles.row}
            >
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
              <Image
                source={
                  PersonalCenterImage[id === currentEmployeeLabelId ? 'postSelectedImage' : 'postNoSelectedImage']
                }
                style={styles.mark}
              />
            </Touchable>
          </Fragment>
        ))}
      </ScrollView>
    </View>
  </ZuModal>
);

const ROUNDING = getRealSize(24);

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    maxHeight: getRealSize(1000),
    borderTopLeftRadius: ROUNDING,
    borderTopRightRadius: ROUNDING,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: {
    paddingTop: getRealSize(36),
    paddingBottom: getRealSize(20),
    fontFamily: getMediumFontFamily(),
    fontSize: getRealSize(34),
    textAlign: 'center',
    color: TextColor.COLOR_2A2A2B,
  },
  line: { height: getRealSize(1), marginHorizontal: getRealSize(32), backgroundColor: ViewColor.SPLIT_LINE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: getRealSize(24),
    height: getRealSize(123),
    paddingHorizontal: getRealSize(32),
  },
  name: { flexShrink: 1, fontSize: getRealSize(32), color: TextColor.COLOR_2A2A2B },
  mark: { width: getRealSize(36), height: getRealSize(36) },
});
