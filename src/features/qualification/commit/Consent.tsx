import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { CheckBox } from '#/ui/fields/CheckBox';
import { Text } from '#/ui/text/Text';

type Props = {
  checked: boolean;
  onCheck: () => void;
  onReadEntry: () => void;
  onReadPayment: () => void;
};

/** What the garage agrees to. A title opens its agreement, the rest of the line gives or takes back the consent. */
export const Consent = ({ checked, onCheck, onReadEntry, onReadPayment }: Props) => (
  <CheckBox
    isChecked={checked}
    onCheck={onCheck}
    checkedIcon={CommonImage.checkboxOn}
    unCheckIcon={CommonImage.checkboxOff}
    containerStyle={styles.row}
    titleElement={
      <Text style={styles.text}>
        我已阅读并同意
        <Text onPress={onReadEntry} style={styles.title}>
          《维修厂入驻岱鸣平台协议》、
        </Text>
        <Text onPress={onReadPayment} style={styles.title}>
          《线上支付服务协议》
        </Text>
      </Text>
    }
  />
);

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingHorizontal: getRealSize(28), paddingVertical: getRealSize(32) },
  text: {
    flex: 1,
    marginLeft: getRealSize(12),
    fontSize: getRealSize(26),
    lineHeight: getRealSize(44),
    color: TextColor.REMARK_TEXT_LIGHT,
  },
  title: { color: TextColor.RED_E51E1E },
});
