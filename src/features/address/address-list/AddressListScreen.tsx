import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { useBackKey } from '#/core/page/useBackKey';
import type { PostalAddress } from '#/services/PostalAddress';
import { useAppSelector } from '#/store/AppStore';
import { ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { List } from '#/ui/page/List';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Placeholder } from '#/ui/states/Placeholder';
import { standIns } from '#/ui/states/standIns';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { AddressItem } from './AddressItem';
import { AddressManageItem } from './AddressManageItem';
import { isForInquiry, isManager, readParams } from './openers';
import { useAddressList } from './useAddressList';
import { useAddressPick } from './useAddressPick';

const Separator = () => <View style={styles.separator} />;

/** The user's receiver addresses: one to choose for whoever opened the page, or all to manage. */
export const AddressListScreen = ({ navigation }: ScreenProps) => {
  const [openedBy] = useState(() => readParams(navigation.state.params));
  const isManaged = isManager(openedBy);
  const addressList = useAppSelector(({ user }) => user.addressList);
  const { selectedId, takeByItself, choose, goBack } = useAddressPick(openedBy, navigation);
  const list = useAddressList(isManaged ? undefined : takeByItself);
  const { activity, load, refresh, remove, makeDefault, defaultAddressId } = list;
  const [deletedId, setDeletedId] = useState('');
  const [isDeletionAsked, deletion] = useVisible();
  useBackKey(() => {
    goBack();
    return true;
  });

  const add = () => navigation.navigate(RouteNames.LocateAndUpdateAddress);
  const edit = (address: PostalAddress) =>
    navigation.navigate(RouteNames.LocateAndUpdateAddress, {
      addressDetail: address,
      isSelectedAddress: address.id === selectedId,
    });
  const askToDelete = (id: string) => {
    setDeletedId(id);
    deletion.show();
  };

  return (
    <SafeAreaContainer style={styles.page}>
      <ZuNavigation
        navigation={navigation}
        navigationTitle="收货地址"
        navigationGoBack={goBack}
        style={styles.page}
        leftAccessibilityLabel={AutoTest.ids.inquiry_orderConfirmAddressCancel_btn}
        titleAccessibilityLabel={AutoTest.ids.inquiry_orderConfirmAddressTitle_text}
      />
      {activity === 'failed' ? (
        <ZuEmptyV2 {...standIns.failed} onPress={load} />
      ) : (
        <List
          data={addressList}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) =>
            isManaged ? (
              <AddressManageItem
                address={item}
                isDefault={item.id === defaultAddressId}
                onMakeDefault={makeDefault}
                onEdit={edit}
                onDelete={addressList.length > 1 ? askToDelete : undefined}
              />
            ) : (
              <AddressItem
                address={item}
                index={index}
                isSelected={item.id === selectedId}
                onPress={choose}
                onEdit={edit}
              />
            )
          }
          ItemSeparatorComponent={isForInquiry(openedBy) ? null : Separator}
          ListEmptyComponent={
            <Placeholder isLoading={activity === 'loading'}>
              <ZuEmptyV2 title="您还没有收货地址哦～" />
            </Placeholder>
          }
          // Its spinner moves the rows: unless the user has pulled, a press would meet another address.
          refreshing={activity === 'refreshing'}
          onRefresh={refresh}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      )}
      <View style={styles.foot}>
        <ZuButton
          text={isManaged ? '添加新地址' : '添加收货地址'}
          shadow
          accessibilityLabel={isManaged ? undefined : 'inquiry_orderConfirmAddReceiptAddress_btn'}
          onPress={add}
        />
      </View>
      <ZuConfirm
        visible={isDeletionAsked}
        hideModal={deletion.hide}
        content="确定删除该地址吗？"
        buttons={[{ text: '取消' }, { text: '确定', onPress: () => remove(deletedId) }]}
      />
    </SafeAreaContainer>
  );
};

const FOOT = getRealSize(140);

const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  list: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  content: { flexGrow: 1 },
  separator: { height: getRealSize(20), backgroundColor: '#f0f2f4' },
  foot: { alignItems: 'center', justifyContent: 'center', height: FOOT },
});
