import { Image, StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { CopyComponent } from './CopyComponent';
import type { EnteredPage } from './entries';

const { ids } = AutoTest;

/** The inquiry that the page is about. */
export const InquiryInfoComponent = ({ carBrandName, brandLogo, inquiryId, vin }: EnteredPage) => {
  const lines = [
    {
      label: '询价单',
      name: '询价单号',
      value: inquiryId,
      text: ids.inquiry_complementGraphInquiryNum_text,
      copy: ids.inquiry_complementGraphInquiryNumCopy_btn,
    },
    {
      label: 'VIN码',
      name: 'VIN码',
      value: vin,
      text: ids.inquiry_complementGraphVin_text,
      copy: ids.inquiry_complementGraphVinCopy_btn,
    },
  ];
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {brandLogo ? <Image source={{ uri: brandLogo }} resizeMode="contain" style={styles.logo} /> : null}
        <Text accessibilityLabel={ids.inquiry_complementGraphCarType_text} style={styles.car}>
          {carBrandName}
        </Text>
      </View>
      {lines.map(({ label, name, value, text, copy }) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.text}>：</Text>
          <Text accessibilityLabel={text} style={[styles.text, styles.value]}>
            {value}
          </Text>
          <CopyComponent num={value} name={name} accessibilityLabel={copy} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    gap: getRealSize(12),
    paddingHorizontal: getRealSize(32),
    paddingVertical: getRealSize(24),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: getRealSize(44), height: getRealSize(44), marginRight: getRealSize(16) },
  car: { flex: 1, fontSize: getRealSize(30), fontWeight: '500', color: TextColor.MAIN_TEXT },
  label: {
    minWidth: getRealSize(84),
    textAlign: 'right',
    fontSize: getRealSize(26),
    color: TextColor.REMARK_TEXT_DARK,
  },
  text: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  value: { marginRight: getRealSize(16) },
});
