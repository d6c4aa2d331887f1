import { ScrollView, StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatCurrency } from '#/core/format/numbers';
import { EnvConfig } from '#/core/host/EnvConfig';
import type { ApprovalItem } from '#/features/purchase/confirm/approvalItems';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';

type Props = { visible: boolean; hideModal: () => void; needApprovalItems: ApprovalItem[] };

const linesOf = ({ productName, partsNum, brandName, qualityName, price, storeName }: ApprovalItem) => ({
  商品名称: productName,
  零件号: partsNum,
  '品牌/品质': `${brandName}/${qualityName}`,
  单价: `${YUAN}${formatCurrency(price)}`,
  店铺名称: storeName,
});

/** Names the parts of which the company has to approve first. That is done at a desk. */
export const PurchaseApprovalModal = ({ visible, hideModal, needApprovalItems }: Props) => (
  <ZuModal visible={visible} animationType="fade" requestClose={hideModal} topSafeArea={false} bottomSafeArea={false}>
    <View style={styles.box}>
      <Text style={styles.title}>
        有<Text style={styles.count}>{needApprovalItems.length}</Text>条商品需要审批才能购买
      </Text>
      <Text style={styles.hint}>请到栩岚PC端{EnvConfig.pcSite ? `(${EnvConfig.pcSite})` : ''} 下单</Text>
      <ScrollView style={styles.list}>
        {needApprovalItems.map((item) => (
          <View key={item.userNeedsItemId} style={styles.item}>
            {Object.entries(linesOf(item)).map(([label, value]) => (
              <View key={label} style={styles.line}>
                <Text style={styles.label}>{label}</Text>
                <Text style={styles.value}>{value}</Text>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <ZuButton text="确定" onPress={hideModal} style={styles.button} />
    </View>
  </ZuModal>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    width: getRealSize(650),
    paddingVertical: getRealSize(40),
    borderRadius: getRealSize(24),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { fontSize: getRealSize(32), fontWeight: '500', color: TextColor.MAIN_TEXT },
  count: { fontSize: getRealSize(40), fontWeight: 'bold', color: TextColor.RAD_TEXT },
  hint: { marginTop: getRealSize(12), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  list: { width: getRealSize(570), maxHeight: getRealSize(480), marginVertical: getRealSize(28) },
  item: {
    gap: getRealSize(8),
    marginBottom: getRealSize(16),
    padding: getRealSize(20),
    borderRadius: getRealSize(12),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  line: { flexDirection: 'row' },
  label: { width: getRealSize(140), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  value: { flex: 1, fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
  button: { width: getRealSize(514), height: getRealSize(80) },
});
