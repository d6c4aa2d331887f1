import { Image, StyleSheet, View } from 'react-native';
import type { Change } from '#/core/async/useRecord';
import { getRealSize } from '#/core/device/size';
import { Choice } from '#/features/accident/Choice';
import { FormLine, LABEL_WIDTH } from '#/features/accident/survey/form/FormLine';
import { TextSingleInput } from '#/features/accident/survey/form/TextSingleInput';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';
import { BrandInput } from './BrandInput';
import type { CarBrandValue } from './carEntry';
import { ModelDialog } from './ModelDialog';
import { useVinParse } from './useVinParse';

type Props = { value: CarBrandValue; onChange: Change<CarBrandValue> };

const KnownCar = ({ value: { carInfo } }: Pick<Props, 'value'>) => {
  const name = carInfo.saleModelName || carInfo.carBrandName;
  return carInfo.vin && name ? (
    <View style={styles.car}>
      {carInfo.carBrandLogo ? (
        <Image source={{ uri: carInfo.carBrandLogo }} resizeMode="contain" style={styles.logo} />
      ) : null}
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </View>
  ) : null;
};

/** Which car it is: by its VIN, or by its brand when there is none or nobody knows it. */
export const CarBrandInfo = ({ value, onChange }: Props) => {
  const { hasVin, carInfo } = value;
  const { fault, change, scan, choice, choose, reset } = useVinParse(onChange);
  const answer = (has: boolean) => {
    if (has === hasVin) return;
    reset();
    onChange({ hasVin: has, carInfo: {}, typedBrand: undefined });
  };
  const scanButton = (
    <Touchable hitSlop={touchReach(ICON)} onPress={scan} style={styles.scan}>
      <Image source={CommonImage.vinScan} style={styles.scanIcon} />
      <Text style={styles.scanText}>扫VIN码</Text>
    </Touchable>
  );

  return (
    <>
      <FormLine label="有VIN：">
        <View style={styles.choices}>
          <Choice text="是" isChosen={hasVin} onPress={() => answer(true)} />
          <Choice text="否" isChosen={!hasVin} onPress={() => answer(false)} />
        </View>
      </FormLine>
      {hasVin ? (
        <FormLine label="" required={false}>
          <TextSingleInput
            label="VIN码"
            value={carInfo.vin}
            onChangeText={change}
            placeholder="输入VIN码"
            rightComponent={scanButton}
          />
        </FormLine>
      ) : null}
      {hasVin && fault ? <Text style={styles.fault}>{fault}</Text> : null}
      {hasVin && !fault ? (
        <KnownCar value={value} />
      ) : (
        <FormLine label="" required={false} isTall>
          <BrandInput key={String(hasVin)} value={value} onChange={onChange} />
        </FormLine>
      )}
      <ModelDialog visible={choice.isOpen} models={choice.models} onChoose={choose} />
    </>
  );
};

const ICON = getRealSize(32);
const LOGO = getRealSize(52);

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: getRealSize(40) },
  scan: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(6),
    paddingLeft: getRealSize(16),
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: ViewColor.COLOR_DCDEE0,
  },
  scanIcon: { width: ICON, height: ICON },
  scanText: { fontSize: getRealSize(24), color: TextColor.TEXT_CLICK },
  fault: {
    marginTop: getRealSize(8),
    marginLeft: LABEL_WIDTH,
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.RED_E51E1E,
  },
  car: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    marginTop: getRealSize(12),
    marginLeft: LABEL_WIDTH,
    padding: getRealSize(16),
    borderRadius: getRealSize(8),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  logo: { width: LOGO, height: LOGO },
  name: {
    flex: 1,
    fontSize: getRealSize(26),
    fontWeight: 'bold',
    lineHeight: getRealSize(36),
    color: TextColor.COLOR_2A2B2C,
  },
});
