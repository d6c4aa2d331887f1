import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { Toast } from '#/core/host/Toast';
import { useUserInfo } from '#/core/host/userInfo';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayRefusal } from '#/core/http/handleHttpError';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { BUSY, useApplying } from '#/features/company/joining/useApplying';
import { joinCompanyReq, type ListedCompany } from '#/services/companyService';
import { TextColor, ViewColor } from '#/theme/palette';
import { EmptyImage } from '#/theme/pictures';
import { useVisible } from '#/ui/dialogs/useVisible';
import { List } from '#/ui/page/List';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Search } from '#/ui/search/Search';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import { Text } from '#/ui/text/Text';
import { EnterCell, GarageCell, WaringCell } from './GarageCells';
import { LegalPersonCheckModal } from './LegalPersonCheckModal';
import { useGarageSearch } from './useGarageSearch';

const Prompt = () => (
  <View style={styles.prompt}>
    <Image source={EmptyImage.partsEmpty} resizeMode="contain" style={styles.picture} />
    <Text style={styles.promptText}>请输入条件进行搜索 2个字以上</Text>
  </View>
);

/** Finds a garage by its name: to apply to it, or to take the name for a new one. */
export const PerfectInfoCompanyListScreen = ({ navigation }: ScreenProps) => {
  const { searched, garages, isLoading, isSearching, onType, clear } = useGarageSearch();
  const [chosen, setChosen] = useState<ListedCompany>();
  const [isChecked, check] = useVisible();
  const { submit: apply } = useApplying();
  const { displayName } = useUserInfo().userInfo;
  useEffect(() => {
    if (displayName) Toast.info(displayName);
  }, [displayName]);

  const enter = () => {
    emitDeviceEvent(DeviceEventName.ENTERJUMPPAGE, { title: searched });
    navigation.goBack();
  };
  const join = ({ companyId, companyName, legalPerson, displayName: garageName }: ListedCompany) =>
    apply(garageName, async (userLoginName) => {
      const garage = { companyId, companyName, legalPerson, displayName: garageName };
      const answer = await joinCompanyReq({ isAppUser: true, userLoginName, ...garage });
      if (answer.errorCode === ErrorCode.SUCCESS) return true;
      sayRefusal(answer, BUSY);
      return false;
    });
  const askForLegalPerson = (garage: ListedCompany) => {
    setChosen(garage);
    check.show();
  };

  return (
    <SafeAreaContainer headColor={ViewColor.ZU_WHITE}>
      <ZuNavigation navigation={navigation} navigationTitle="搜索公司列表" style={styles.bar} />
      <View style={styles.search}>
        <Search
          placeholder="请输入维修厂名称"
          placeholderTextColor={TextColor.COLOR_C8C9CC}
          searchIconColor={TextColor.COLOR_C8C9CC}
          maxLength={50}
          fontSize={getRealSize(24)}
          onSearch={onType}
          clearSearch={clear}
          containerStyle={styles.searchBar}
          searchStyle={styles.searchBox}
        />
      </View>
      {isLoading ? (
        <ZuEmptyV2 emptyImgKey="queltoLoading" title="加载中" />
      ) : (
        <List
          data={garages}
          keyExtractor={({ companyId, companyName }) => `${companyId} ${companyName}`}
          renderItem={({ item }) => <GarageCell garage={item} onJoin={askForLegalPerson} />}
          ListHeaderComponent={
            searched ? (
              <>
                <EnterCell companyName={searched} onEnter={enter} />
                {garages.length > 0 ? <WaringCell /> : null}
              </>
            ) : null
          }
          ListEmptyComponent={searched ? null : Prompt}
          ListFooterComponent={<ZuUpLoading showLoading={isSearching} containerStyle={styles.searching} />}
          contentContainerStyle={styles.list}
        />
      )}
      <LegalPersonCheckModal visible={isChecked} itemData={chosen} onCloseModal={check.hide} onCommit={join} />
    </SafeAreaContainer>
  );
};

const BOX_HEIGHT = getRealSize(64);

const styles = StyleSheet.create({
  bar: { backgroundColor: ViewColor.ZU_WHITE },
  search: { justifyContent: 'center', height: getRealSize(88), backgroundColor: ViewColor.ZU_WHITE },
  searchBar: { height: BOX_HEIGHT },
  searchBox: { height: BOX_HEIGHT, borderRadius: BOX_HEIGHT / 2 },
  searching: { marginTop: getRealSize(40) },
  list: { paddingBottom: getRealSize(40) },
  prompt: { alignItems: 'center', paddingTop: getRealSize(160) },
  picture: { width: getRealSize(280), height: getRealSize(280) },
  promptText: { fontSize: getRealSize(28), color: TextColor.REMARK_TEXT_LIGHT },
});
