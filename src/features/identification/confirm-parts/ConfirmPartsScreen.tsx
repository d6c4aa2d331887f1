import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { isAndroid } from '#/core/device/platform';
import { getRealSize } from '#/core/device/size';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { readConfirmParts } from '#/features/identification/NeededPart';
import { TextColor } from '#/theme/palette';
import { EmptyImage } from '#/theme/pictures';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useConfirm } from '#/ui/dialogs/useConfirm';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { useFieldInSight } from '#/ui/keyboards/useFieldInSight';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { BottomBar } from '#/ui/page/BottomBar';
import { List } from '#/ui/page/List';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { PromptMessage } from '#/ui/text/PromptMessage';
import { Text } from '#/ui/text/Text';
import { CarTitle } from './CarTitle';
import { Dropdown } from './Dropdown';
import { OeCodeItem } from './OeCodeItem';
import { PartsItem } from './PartsItem';
import type { PartRow } from './partRows';
import { SuggestionsOfPage } from './suggestions';
import { usePartRows } from './usePartRows';
import { useSendChecked } from './useSendChecked';
import { useSubmitParts } from './useSubmitParts';

const NoParts = () => (
  <View style={styles.empty}>
    <Image source={EmptyImage.partsEmpty} resizeMode="contain" style={styles.emptyPicture} />
    <Text style={styles.emptyText}>{CONFIRM_PARTS.emptyText}</Text>
  </View>
);

/** The parts of which the prices are asked, for the user to correct. */
export const ConfirmPartsScreen = ({ navigation }: ScreenProps) => {
  const params = readConfirmParts(navigation.state.params);
  const { vin, carBrandId, carModelName, isSearchByOeCode } = params;
  const { rows, dispatch } = usePartRows(params);
  const { submit, isSubmitting } = useSubmitParts(params);
  const { send, isInDoubt, endDoubt } = useSendChecked(rows, dispatch, submit);
  const [DeleteConfirm, deleteConfirm] = useConfirm();
  const typedRow = rows.findLast(({ typed }) => typed !== undefined);
  // The suggestions open below the field.
  const roomBelow = getRealSize(isSearchByOeCode ? 40 : 400);
  const { area, list, onAreaLayout, roomAtEnd, isKeyboardUp, onScroll } = useFieldInSight<PartRow>(
    typedRow?.id,
    roomBelow,
  );

  const onDelete = (id: number) =>
    deleteConfirm.show({
      onConfirm: () => {
        deleteConfirm.hide();
        dispatch({ type: 'delete', id });
      },
    });

  return (
    <SafeAreaContainer>
      <AndroidStatusBar />
      <ZuNavigation
        navigation={navigation}
        navigationTitle={carModelName ? <CarTitle name={carModelName} /> : CONFIRM_PARTS.navigationTitle}
      />
      {rows.length === 0 ? (
        <NoParts />
      ) : (
        <>
          <PromptMessage message={CONFIRM_PARTS.bottomTip} />
          <View ref={area} collapsable={false} onLayout={onAreaLayout} style={styles.rows}>
            <SuggestionsOfPage>
              <List
                ref={list}
                data={rows}
                keyExtractor={({ id }) => String(id)}
                renderItem={({ item, index }) => {
                  const shared = { index, row: item, dispatch, onDelete };
                  return isSearchByOeCode ? (
                    <OeCodeItem {...shared} carBrandId={carBrandId} />
                  ) : (
                    <PartsItem {...shared} vin={vin} />
                  );
                }}
                ListFooterComponent={Dropdown}
                ListFooterComponentStyle={styles.overRows}
                keyboardShouldPersistTaps={isAndroid ? 'handled' : 'always'}
                contentContainerStyle={{ paddingBottom: roomAtEnd }}
                scrollEventThrottle={16}
                onScroll={onScroll}
              />
            </SuggestionsOfPage>
          </View>
          {isAndroid && isKeyboardUp ? null : (
            <BottomBar style={styles.bottomBar}>
              <ZuButton
                text={CONFIRM_PARTS.bottomButtonText}
                disabled={isSubmitting}
                style={styles.button}
                onPress={() => {
                  Keyboard.dismiss();
                  send();
                }}
              />
            </BottomBar>
          )}
        </>
      )}
      <DeleteConfirm title={CONFIRM_PARTS.deleteConfirmTitle} content={CONFIRM_PARTS.deleteConfirmContent} />
      <ZuConfirm
        visible={isInDoubt}
        hideModal={endDoubt}
        title="有配件尚未查询"
        content="还没查到零件号，价格可能不准确"
        buttons={[
          { text: '仍要查价', onPress: () => submit(rows) },
          { text: '重新查询', onPress: send },
        ]}
      />
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  empty: { alignItems: 'center', paddingTop: getRealSize(360) },
  emptyPicture: { width: getRealSize(240), height: getRealSize(240) },
  emptyText: { marginTop: getRealSize(16), fontSize: getRealSize(28), color: TextColor.REMARK_TEXT_LIGHT },
  rows: { flex: 1 },
  // As high as all rows: what reaches beyond its parent takes no touches on Android.
  overRows: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 10, pointerEvents: 'box-none' },
  bottomBar: {
    height: getRealSize(100),
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { height: getRealSize(74), borderRadius: getRealSize(37) },
});
