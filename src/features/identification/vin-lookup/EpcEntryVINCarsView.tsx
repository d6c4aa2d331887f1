import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { carTitle, type VinCarModel } from '#/features/identification/epcService';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Dialog } from '#/ui/dialogs/Dialog';
import { Text } from '#/ui/text/Text';

type Props = {
  visible?: boolean;
  VINCars: VinCarModel[];
  selectVINCar: (car: VinCarModel) => void;
  hideModal: () => void;
};

/** The brand; where two tiles would read the same, the car model, so that the user can tell them apart. */
const tileName = (car: VinCarModel, cars: VinCarModel[]) =>
  cars.filter(({ carBrandName }) => carBrandName === car.carBrandName).length > 1
    ? carTitle(car)
    : car.carBrandName || carTitle(car);

type TileProps = { car: VinCarModel; name?: string | null | undefined; onPress: () => void };

const Tile = ({ car, name, onPress }: TileProps) => {
  const isSupported = car.isSupport !== false;
  return (
    <Touchable style={styles.tile} disabled={!isSupported} onPress={onPress}>
      <View style={styles.logoArea}>
        <Image source={{ uri: car.brandLogo ?? undefined }} style={styles.logo} resizeMode="contain" />
        {isSupported ? null : (
          <View style={[StyleSheet.absoluteFill, styles.refusal]}>
            <Text style={styles.refusalText}>暂不支持该品牌</Text>
          </View>
        )}
      </View>
      <View style={styles.nameArea}>
        <Text style={[styles.name, name === car.carBrandName ? null : styles.model, isSupported ? null : styles.faded]}>
          {name}
        </Text>
      </View>
    </Touchable>
  );
};

/** Asks which car is meant when a VIN stands for several. */
export const EpcEntryVINCarsView = ({ visible = false, VINCars, selectVINCar, hideModal }: Props) => (
  <Dialog
    visible={visible}
    statusBar="covered"
    motion="fade"
    entryDuration={200}
    onRequestClose={hideModal}
    onPressShade={hideModal}
    contentStyle={styles.center}
  >
    <View style={styles.box}>
      <Touchable accessibilityLabel="关闭" style={styles.close} onPress={hideModal}>
        <Image source={CommonImage.exit} style={styles.closeIcon} />
      </Touchable>
      <Text style={styles.title}>请选择品牌</Text>
      <ScrollView bounces={false} contentContainerStyle={styles.tiles}>
        {VINCars.map((car, index) => (
          <Tile
            // biome-ignore lint/suspicious/noArrayIndexKey: two models may differ in nothing but their place
            key={`${car.carBrandCode}_${index}`}
            car={car}
            name={tileName(car, VINCars)}
            onPress={() => selectVINCar(car)}
          />
        ))}
      </ScrollView>
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  box: {
    width: getRealSize(610),
    maxHeight: '80%',
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: getRealSize(92),
    height: getRealSize(92),
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: getRealSize(32), height: getRealSize(32) },
  title: {
    paddingTop: getRealSize(44),
    paddingBottom: getRealSize(16),
    fontSize: getRealSize(34),
    fontWeight: '500',
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: getRealSize(28),
    paddingTop: getRealSize(16),
    paddingBottom: getRealSize(48),
  },
  tile: {
    width: getRealSize(220),
    minHeight: getRealSize(222),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.BORDER_COLOR,
    borderRadius: getRealSize(8),
    overflow: 'hidden',
  },
  logoArea: { flexGrow: 1, minHeight: getRealSize(150), alignItems: 'center', justifyContent: 'center' },
  logo: { width: getRealSize(99), height: getRealSize(99) },
  refusal: { alignItems: 'center', justifyContent: 'center', backgroundColor: ViewColor.MODAL_VIEW_OVER },
  refusalText: { fontSize: getRealSize(24), color: TextColor.TITLE_WHITE },
  nameArea: {
    minHeight: getRealSize(72),
    padding: getRealSize(6),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  name: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  model: { fontSize: getRealSize(22), lineHeight: getRealSize(30), textAlign: 'center' },
  faded: { opacity: 0.4 },
});
