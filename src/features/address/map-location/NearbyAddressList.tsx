import { ActivityIndicator, Image, Keyboard, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NearbyAddress } from '#/services/addressService';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { List } from '#/ui/page/List';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { Text } from '#/ui/text/Text';

type Props = {
  /** What was searched for. */
  keyCode?: string;
  addressData: NearbyAddress[];
  /** What lies around a place, to be ticked; else what was found by its name. */
  active: boolean;
  isUnderMap: boolean;
  selected: NearbyAddress | undefined;
  isLoading: boolean;
  onSelect: (place: NearbyAddress) => void;
};

/** The name with the first match of the keyword in red. */
const FoundName = ({ name, keyCode }: { name: string; keyCode: string }) => {
  const at = keyCode ? name.indexOf(keyCode) : -1;
  if (at < 0) return name;
  return (
    <>
      {name.slice(0, at)}
      <Text style={styles.found}>{keyCode}</Text>
      {name.slice(at + keyCode.length)}
    </>
  );
};

const Separator = () => <View style={styles.line} />;

/** Places to choose from. */
export const NearbyAddressList = (props: Props) => {
  const { keyCode = '', addressData, active, isUnderMap, selected, isLoading, onSelect } = props;
  if (addressData.length === 0 && isLoading) {
    return (
      <ActivityIndicator size="large" color={ACCENT} style={[styles.panel, isUnderMap ? styles.underMap : null]} />
    );
  }
  if (addressData.length === 0) {
    const title = active ? '附近没有地点，请选择城市或搜索' : '暂无结果';
    return <ZuEmptyV2 emptyImgKey="queltoError" title={title} style={[styles.panel, active ? styles.nothing : null]} />;
  }
  return (
    <View style={[styles.panel, isUnderMap ? styles.underMap : null]}>
      <Text style={styles.heading}>可选择以下详细地址</Text>
      <Separator />
      <List
        data={addressData}
        keyExtractor={({ address }, index) => `${address}${index}`}
        onScrollBeginDrag={Keyboard.dismiss}
        ItemSeparatorComponent={Separator}
        renderItem={({ item, index }) => {
          const { name, countyGeoName = '', avenueGeoName = '', address = '', doorCard = '' } = item;
          const isCurrent = active && !isLoading && index === 0;
          return (
            <Touchable
              aria-selected={active ? item === selected : undefined}
              onPress={() => onSelect(item)}
              style={styles.row}
            >
              <View style={styles.texts}>
                <View style={styles.names}>
                  {isCurrent ? <Image source={CommonImage.currentLocationIcon} style={styles.currentIcon} /> : null}
                  <Text numberOfLines={1} style={styles.name}>
                    {isCurrent ? <Text style={styles.found}>(当前)</Text> : null}
                    {active ? name : <FoundName name={name} keyCode={keyCode} />}
                  </Text>
                </View>
                <Text numberOfLines={1} style={styles.address}>
                  {countyGeoName + avenueGeoName + address + doorCard}
                </Text>
              </View>
              {active ? (
                <Image
                  source={item === selected ? CommonImage.circleSelected : CommonImage.circleDefault}
                  style={styles.mark}
                />
              ) : null}
            </Touchable>
          );
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: ViewColor.ZU_WHITE },
  underMap: {
    marginTop: -getRealSize(50),
    borderTopLeftRadius: getRealSize(32),
    borderTopRightRadius: getRealSize(32),
  },
  nothing: { paddingTop: getRealSize(40) },
  heading: { padding: getRealSize(28), fontSize: getRealSize(28), fontWeight: '500', color: TextColor.MAIN_TEXT },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: getRealSize(28), backgroundColor: ViewColor.SPLIT_LINE },
  row: { flexDirection: 'row', alignItems: 'center', height: getRealSize(120), paddingHorizontal: getRealSize(28) },
  texts: { flex: 1, gap: getRealSize(10) },
  names: { flexDirection: 'row', alignItems: 'center' },
  currentIcon: { width: getRealSize(28), height: getRealSize(28), marginRight: getRealSize(8) },
  name: { flexShrink: 1, fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  found: { color: TextColor.RAD_TEXT },
  address: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  mark: { width: getRealSize(34), height: getRealSize(34), marginLeft: getRealSize(20) },
});
