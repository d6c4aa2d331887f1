import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { VinCarModel } from '#/features/identification/epcService';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';

type Props = { visible: boolean; models: VinCarModel[]; onChoose: (model: VinCarModel) => void };

/** Asks which model is meant when a VIN stands for several. Only an answer closes it. */
export const ModelDialog = ({ visible, models, onChoose }: Props) => (
  <ZuModal
    visible={visible}
    hideWhenBackdropPress={false}
    hideWhenAndroidBack={false}
    topSafeArea={false}
    bottomSafeArea={false}
  >
    <View style={styles.box}>
      <Text style={styles.title}>请选择车型</Text>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
        {models.map((model, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: two models may differ in nothing but their place
            key={index}
            onPress={() => onChoose(model)}
            style={styles.row}
          >
            <Image source={{ uri: model.brandLogo }} resizeMode="contain" style={styles.logo} />
            <Text numberOfLines={2} style={styles.name}>
              {model.saleModelName || model.carBrandName}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  </ZuModal>
);

const LOGO = getRealSize(60);

const styles = StyleSheet.create({
  box: {
    width: getRealSize(620),
    paddingBottom: getRealSize(24),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: {
    paddingVertical: getRealSize(32),
    fontSize: getRealSize(32),
    fontWeight: 'bold',
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
  list: { maxHeight: getRealSize(500) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(20),
    minHeight: getRealSize(100),
    marginHorizontal: getRealSize(32),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.SPLIT_LINE,
  },
  logo: { width: LOGO, height: LOGO },
  name: { flex: 1, fontSize: getRealSize(28), lineHeight: getRealSize(38), color: TextColor.MAIN_TEXT },
});
