import { Fragment } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { DialogButtons } from '#/ui/dialogs/DialogButtons';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';
import { type ContractStore, IType, type ListType, listTitles } from './contract';

type Props = {
  visible: boolean;
  productList: ContractStore[];
  type: ListType;
  onBack: () => void;
  onSure: () => void;
};

/** What is ordered under a contract: to look at, or to do without. */
export const NewContractProductModal = ({ visible, productList, type, onBack, onSure }: Props) => (
  <ZuModal visible={visible} animationType="fade" topSafeArea={false} bottomSafeArea={false}>
    <View style={styles.box}>
      <Text style={styles.title}>{listTitles[type]}</Text>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {productList.map(({ storeName, contractItems }) => (
          <Fragment key={storeName}>
            <View style={styles.store}>
              <Image source={CommonImage.storeIcon} style={styles.icon} />
              <Text style={styles.name}>{storeName}</Text>
            </View>
            <View style={styles.items}>
              {contractItems.map(({ productName, price, quantity }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a part can come twice, and the lines hold nothing
                <View key={index} style={[styles.item, index > 0 ? styles.divided : null]}>
                  <Text numberOfLines={2} style={styles.product}>
                    {productName}
                  </Text>
                  <View style={styles.end}>
                    <ZuPrice price={price} leftSize={28} rightSize={28} rmbSize={24} />
                    <Text style={styles.quantity}>x{quantity}</Text>
                  </View>
                </View>
              ))}
            </View>
          </Fragment>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        {type === IType.view ? (
          <ZuButton text="返回" onPress={onBack} style={styles.back} />
        ) : (
          <DialogButtons
            buttons={[
              { text: '返回', onPress: onBack },
              { text: '确定', onPress: onSure },
            ]}
          />
        )}
      </View>
    </View>
  </ZuModal>
);

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    width: getRealSize(610),
    borderRadius: getRealSize(30),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: {
    fontSize: getRealSize(32),
    fontWeight: '500',
    lineHeight: getRealSize(100),
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
  list: {
    maxHeight: getRealSize(689),
    paddingHorizontal: getRealSize(30),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.BORDER_COLOR,
  },
  store: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(10), paddingVertical: getRealSize(20) },
  icon: { width: getRealSize(32), height: getRealSize(32) },
  name: { flex: 1, fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  items: { paddingHorizontal: getRealSize(20), borderRadius: getRealSize(12), backgroundColor: ViewColor.CONTENT_GRAY },
  item: { flexDirection: 'row', gap: getRealSize(16), paddingVertical: getRealSize(20) },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ViewColor.BORDER_COLOR },
  product: { flex: 1, fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.MAIN_TEXT },
  end: { alignItems: 'flex-end' },
  quantity: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  foot: { alignItems: 'center', paddingVertical: getRealSize(30) },
  back: { width: getRealSize(226), height: getRealSize(80) },
});
