import type { Dispatch } from 'react';
import { Keyboard } from 'react-native';
import { flag } from '#/core/format/readers';
import { openHostPage } from '#/core/navigation/hostPages';
import type { StandardName } from '#/features/identification/standardNameService';
import { DropdownInput } from './DropdownInput';
import { AwaitedLine, ItemFrame } from './ItemFrame';
import { MatchLine } from './MatchLine';
import type { PartRow, RowAction } from './partRows';
import { ReSelectPartsButton } from './ReSelectPartsButton';
import { UncheckedLine } from './UncheckedLine';
import { useStandardNames } from './useStandardNames';

export type ItemProps = {
  index: number;
  row: PartRow;
  dispatch: Dispatch<RowAction>;
  onDelete: (id: number) => void;
};

/** A part asked for by its name, which the catalogue turns into a part number of the car. */
export const PartsItem = ({ index, row, vin, dispatch, onDelete }: ItemProps & { vin?: string | undefined }) => {
  const { id, part, typed, question, unchecked } = row;
  const { userNeedName = '', partsName, oeCode, isDecodeSuccess, isStandard } = part;
  const { standardNames, settledText } = useStandardNames(isDecodeSuccess ? undefined : vin, typed ?? userNeedName);

  const pick = ({ standard }: StandardName) => {
    dispatch({ type: 'pick', id, name: standard });
    Keyboard.dismiss();
  };
  const openEpcDetail =
    vin && oeCode && (() => openHostPage('jyinquiry/epcDetail', { vin, partsNum: oeCode, fromTag: 1 }));

  const secondLine = () => {
    if (isDecodeSuccess) return <MatchLine part={part} onOpenEpc={openEpcDetail || undefined} />;
    if (unchecked) return <UncheckedLine onPress={() => dispatch({ type: 'retry', id })} />;
    // Another name has a line of its own. Its room is there before the field is left: the next press finds its row in place.
    if (flag(isStandard)) return typed === undefined || typed === userNeedName ? null : <AwaitedLine />;
    if (question && !partsName) return <AwaitedLine />;
    return (
      <ReSelectPartsButton
        standardNames={standardNames}
        userNeedName={settledText}
        onPressReSelectPopoverItem={pick}
        partsName={partsName}
        oeCode={oeCode}
        vin={vin}
      />
    );
  };

  return (
    <ItemFrame
      index={index}
      title={userNeedName}
      field={
        typed === undefined ? undefined : (
          <DropdownInput
            inputAccessibilityLabel="配件名"
            value={typed}
            onChangeText={(name) => dispatch({ type: 'type', id, name })}
            onBlur={() => dispatch({ type: 'leave', id })}
            standardNames={standardNames}
            onPressDropdownItem={pick}
          />
        )
      }
      onPressTitle={isDecodeSuccess ? undefined : () => dispatch({ type: 'edit', id })}
      onDelete={() => onDelete(id)}
    >
      {secondLine()}
    </ItemFrame>
  );
};
