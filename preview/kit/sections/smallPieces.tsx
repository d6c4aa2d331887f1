/*
 * Builds sample states for four small components, as sections that pair a title with named
 * elements. The elements are created once, when the module loads, and differ only in the props
 * they carry. Of the wrappers here, only `Ticked` holds state, so that a press on its box has a
 * visible result.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CheckBox } from '#/ui/fields/CheckBox';
import { AddressCompleteHint } from '#/ui/text/AddressCompleteHint';
import { PositionBadge } from '#/ui/text/PositionBadge';
import { Text } from '#/ui/text/Text';
import { ZuTextNest } from '#/ui/text/ZuTextNest';
import { Padded } from '../Padded';
import type { Section } from '../Section';

/**
 * 17 characters that end in a separator, so repeats join into one longer list. Cutting two copies
 * (34) at 28 leaves one whole copy and 11 characters of the next, up to its first separator.
 */
const part = '前保险杠下部格栅×1、雾灯框×2、';

const Nest = ({ text, lines = 2, isFlexNest = false }: { text: string; lines?: number; isFlexNest?: boolean }) => (
  <Padded>
    <ZuTextNest
      textContent={text}
      numberOfLines={lines}
      isFlexNest={isFlexNest}
      textStyle={{ color: TextColor.REMARK_TEXT_LIGHT }}
    >
      <Text style={{ fontSize: 12, color: TextColor.TEXT_CLICK }}> 套件明细</Text>
    </ZuTextNest>
  </Padded>
);

export const textNests: Section = {
  title: 'ZuTextNest',
  states: {
    一行: <Nest text={part} />,
    最后一行放不下: <Nest text={part.repeat(2).slice(0, 28)} />,
    两行: <Nest text={part.repeat(2)} />,
    '很长，在第二行截断': <Nest text={part.repeat(6)} />,
    '很长，在第三行截断': <Nest text={`${part}\n${part.repeat(6)}`} lines={3} />,
    只在截断时显示: <Nest text={part} isFlexNest />,
    没有文字: <Nest text="" />,
  },
};

/**
 * Starts checked and feeds each press back as the new `isChecked`. The handler is passed even when
 * `disabled` is set, so ignoring presses is left to `CheckBox`.
 */
const Ticked = ({ disabled = false, title = '全选' }) => {
  const [isChecked, setIsChecked] = useState(true);
  return (
    <Padded>
      <CheckBox title={title} isChecked={isChecked} onCheck={() => setIsChecked(!isChecked)} disabled={disabled} />
    </Padded>
  );
};

export const checkBoxes: Section = {
  title: 'CheckBox',
  states: {
    普通: <Ticked />,
    不可用: <Ticked disabled />,
    文字很长: <Ticked title="我已阅读并同意平台采购协议、隐私政策以及商家的售后服务约定" />,
  },
};

export const positionBadges: Section = {
  title: 'PositionBadge',
  states: {
    一到三位数: (
      <Padded>
        <View style={{ flexDirection: 'row', gap: getRealSize(24) }}>
          {[1, 12, 128].map((position) => (
            <PositionBadge key={position} position={position} />
          ))}
        </View>
      </Padded>
    ),
  },
};

export const addressHints: Section = {
  title: 'AddressCompleteHint',
  states: {
    普通: (
      <Padded>
        <AddressCompleteHint />
      </Padded>
    ),
  },
};
