import { type ComponentProps, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { openHostPage } from '#/core/navigation/hostPages';
import type { StandardName } from '#/features/identification/standardNameService';
import { TextColor } from '#/theme/palette';
import { CommonImage, EpcImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { MarkText } from './MarkText';
import { ReSelectPartsPopover } from './ReSelectPartsPopover';

type Props = {
  /** The names to choose from. */
  standardNames: StandardName[];
  /** Stands out in them. */
  userNeedName: string;
  onPressReSelectPopoverItem: (name: StandardName) => void;
  /** The row's standard name; without one it says that none was recognised. */
  partsName?: string | null | undefined;
  oeCode?: string | null | undefined;
  vin?: string | null | undefined;
};

/** A row's standard name, and the way to another one. */
export const ReSelectPartsButton = ({
  standardNames,
  userNeedName,
  onPressReSelectPopoverItem,
  partsName,
  oeCode,
  vin,
}: Props) => {
  const control = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState<ComponentProps<typeof ReSelectPartsPopover>['control']>();

  const open = () =>
    control.current?.measureInWindow((_x, top, width, height) => {
      setPlace({ top, width, height });
      setOpen(true);
    });

  return (
    <View style={styles.row}>
      <Touchable isPreventDouble={false} hitSlop={BELOW} style={styles.press} onPress={open}>
        <View ref={control} collapsable={false} style={styles.control}>
          {partsName ? (
            <>
              <MarkText text={partsName} splitKey={CONFIRM_PARTS.splitKey} numberOfLines={1} style={styles.name} />
              {oeCode ? <Text style={styles.number}>{`  |  ${oeCode}`}</Text> : null}
            </>
          ) : (
            <Text style={styles.unknown}>{CONFIRM_PARTS.noDecodeDesc}</Text>
          )}
          <Image
            source={CommonImage.toolBarBack}
            style={[
              styles.arrow,
              { tintColor: partsName ? TextColor.REMARK_TEXT_LIGHT : TextColor.RAD_TEXT },
              { transform: [{ rotate: isOpen ? '90deg' : '-90deg' }] },
            ]}
          />
        </View>
      </Touchable>
      {vin && oeCode ? (
        <Touchable
          accessibilityLabel="查看EPC"
          hitSlop={10}
          onPress={() => openHostPage('jyinquiry/epcDetail', { vin, partsNum: oeCode, fromTag: 1 })}
        >
          <Image source={EpcImage.blueEpcIcon} style={styles.epc} resizeMode="contain" />
        </Touchable>
      ) : null}
      {place ? (
        <ReSelectPartsPopover
          visible={isOpen}
          control={place}
          standardNames={standardNames}
          keyword={userNeedName}
          onPick={onPressReSelectPopoverItem}
          onClose={() => setOpen(false)}
        />
      ) : null}
    </View>
  );
};

/** The title above takes its own touches. */
const BELOW = { bottom: getRealSize(20) };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16) },
  press: { flexShrink: 1 },
  control: { flexDirection: 'row', alignItems: 'center', minHeight: getRealSize(64) },
  name: { flexShrink: 1, fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  number: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  unknown: { fontSize: getRealSize(26), color: TextColor.RAD_TEXT },
  arrow: { width: getRealSize(24), height: getRealSize(24), marginLeft: getRealSize(8) },
  epc: { width: getRealSize(56), height: getRealSize(32) },
});
