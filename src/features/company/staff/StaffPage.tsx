import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';
import { PageWrapper } from '#/ui/page/PageWrapper';
import { Placeholder } from '#/ui/states/Placeholder';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';

type Props = {
  navigation: Pick<NavigationProp, 'goBack'>;
  isLoading: boolean;
  isError: boolean;
  isEmpty: boolean;
  onRefresh: () => void;
  onAdd: () => void;
  /** The list of the staff. */
  children: ReactNode;
  dialogs: ReactNode;
};

/** The page on which a garage leads its staff. Nobody can be added to a list that could not be read. */
export const StaffPage = ({ navigation, isEmpty, onAdd, children, dialogs, ...state }: Props) => (
  <PageWrapper title={PERSONAL_CENTER.employeeManagement} navigation={navigation}>
    <Placeholder {...state}>
      {isEmpty ? <ZuEmptyV2 emptyImgKey="partsEmpty" title={PERSONAL_CENTER.emptyEmployeeList} /> : children}
      <BottomBar style={styles.foot}>
        <ZuButton text={PERSONAL_CENTER.addEmployee} onPress={onAdd} />
      </BottomBar>
    </Placeholder>
    {dialogs}
  </PageWrapper>
);

const styles = StyleSheet.create({ foot: { alignItems: 'center', paddingVertical: getRealSize(16) } });
