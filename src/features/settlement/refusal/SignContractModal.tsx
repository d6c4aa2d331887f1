import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';
import type { ContractData } from './contract';

type Props = {
  visible: boolean;
  contract: ContractData;
  onAgree: () => void;
  onDisAgree: () => void;
  onCheckProducts: () => void;
  onPressContract: () => void;
};

/** Asks the buyer to sign; only its buttons lead on. */
export const SignContractModal = ({
  visible,
  contract: { stores, brands, contractName },
  onAgree,
  onDisAgree,
  onCheckProducts,
  onPressContract,
}: Props) => (
  <ZuModal visible={visible} topSafeArea={false} bottomSafeArea={false}>
    <View style={styles.box}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.texts} contentContainerStyle={styles.lines}>
        <Text style={styles.question}>
          您需要同意以下协议后，才能继续购买
          <Text style={styles.stores}>{stores.map(({ storeName }) => `【${storeName}】`)}</Text>
          内的{brands.join('、')}等品牌的商品
          <Text accessibilityRole="link" onPress={onCheckProducts} style={styles.link}>
            {'    查看商品>'}
          </Text>
        </Text>
        <Text style={styles.terms}>
          阅读并同意
          <Text accessibilityRole="link" onPress={onPressContract} style={styles.link}>
            《{contractName}》
          </Text>
          ，并授权栩岚将我的信息提供给供应商，用于签署协议
        </Text>
      </ScrollView>
      <ZuButton text="同意，继续下单" onPress={onAgree} style={styles.button} />
      <ZuButton type="lightGray" text="不同意" onPress={onDisAgree} style={styles.button} />
    </View>
  </ZuModal>
);

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    alignItems: 'center',
    gap: getRealSize(24),
    width: '84%',
    padding: getRealSize(40),
    borderRadius: getRealSize(30),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  // Many stores must not push the buttons off the screen.
  texts: { alignSelf: 'stretch', flexGrow: 0, maxHeight: getRealSize(760) },
  lines: { gap: getRealSize(24) },
  question: {
    fontSize: getRealSize(30),
    fontWeight: 'bold',
    lineHeight: getRealSize(46),
    color: TextColor.MAIN_TEXT,
  },
  stores: { color: TextColor.RAD_TEXT },
  link: { color: TextColor.TEXT_CLICK },
  terms: {
    fontSize: getRealSize(24),
    lineHeight: getRealSize(38),
    color: TextColor.REMARK_TEXT_DARK,
  },
  button: { width: getRealSize(520) },
});
