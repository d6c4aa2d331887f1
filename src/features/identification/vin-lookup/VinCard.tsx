import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { IconColor, InputColor, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { CustomKeyboardInput } from '#/ui/keyboards/CustomKeyboardInput';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { VIN_LENGTH } from './vinRules';

type Props = {
  vin: string;
  isClearable: boolean;
  onChange: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onClear: () => void;
  onScan: () => void;
};

/** The VIN as it is typed or scanned, with its length under it. */
export const VinCard = ({ vin, isClearable, onChange, onFocus, onBlur, onClear, onScan }: Props) => (
  <View style={styles.card}>
    <View style={styles.field}>
      <CustomKeyboardInput
        customKeyboardType="VinKeyboard"
        accessibilityLabel="VIN码"
        placeholder="请输入VIN码"
        placeholderTextColor={TextColor.PLACEHOLDER_TEXT}
        underlineColorAndroid="transparent"
        value={vin}
        onChangeText={onChange}
        onFocus={onFocus}
        onBlur={onBlur}
        style={[styles.input, vin ? styles.typed : null]}
      />
      {isClearable ? (
        <Touchable accessibilityLabel="清空VIN码" style={styles.clear} onPress={onClear}>
          <IconFont name="delete" size={getRealSize(34)} color={IconColor.ICON_CLEAR} />
        </Touchable>
      ) : null}
      <Touchable accessibilityLabel="扫描VIN码" style={styles.scan} onPress={onScan}>
        <IconFont name="scan" size={getRealSize(44)} color={TextColor.TITLE_WHITE} />
      </Touchable>
    </View>
    <Text style={styles.count}>
      已输入
      <Text style={vin.length === VIN_LENGTH ? styles.complete : styles.incomplete}>{vin.length}</Text>/{VIN_LENGTH}位
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingTop: getRealSize(32),
    paddingHorizontal: getRealSize(28),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(96),
    borderWidth: getRealSize(3),
    borderColor: '#FC7739',
    borderRadius: getRealSize(16),
    overflow: 'hidden',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: getRealSize(24),
    fontSize: getRealSize(34),
    letterSpacing: 0.5,
    color: TextColor.MAIN_TEXT,
  },
  typed: { fontWeight: '500' },
  clear: { width: getRealSize(72), height: '100%', alignItems: 'center', justifyContent: 'center' },
  scan: {
    width: getRealSize(108),
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FC7739',
  },
  count: { paddingVertical: getRealSize(20), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  incomplete: { color: '#FC7739' },
  complete: { color: InputColor.COMPLETE_NUMBER },
});
