/*
 * Shows popovers that open from a small red badge at the left, centre and right of a row, at the
 * very edge of the screen, and above the badge when there is no room below. A second section shows
 * the cutoff times with two entries and with none. Turning is the one badge that follows its
 * popover's open state.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ZuCutoffTime } from '#/ui/popovers/ZuCutoffTime';
import { ZuFlipPopover } from '#/ui/popovers/ZuFlipPopover';
import { ZuPopover } from '#/ui/popovers/ZuPopover';
import { Text } from '#/ui/text/Text';
import { Padded } from '../Padded';
import type { Section } from '../Section';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  badge: {
    padding: getRealSize(6),
    borderWidth: 1,
    borderColor: '#DC1D1E',
    borderRadius: getRealSize(6),
    fontSize: getRealSize(22),
    color: '#DC1D1E',
  },
});

/**
 * One element serves as the content of all the popovers here; React elements are immutable, so
 * sharing it is fine.
 */
const replaced = <Text style={{ margin: getRealSize(24) }}>{'原编号：8W0 807 065\n替换为：8W0 807 065 GRU'}</Text>;
/**
 * A plain function and not a component, so the popover receives the Text itself as its child.
 */
const badge = (text: string) => <Text style={styles.badge}>{text}</Text>;

/**
 * The popover reports opening and closing through showCallBack, and the state setter takes that
 * boolean directly. The arrow in the badge then turns with it.
 */
const Turning = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <ZuPopover contentView={replaced} showCallBack={setOpen}>
      {badge(`替换件 ${isOpen ? '▴' : '▾'}`)}
    </ZuPopover>
  );
};

const Row = ({ children }: { children: ReactNode }) => (
  <Padded>
    <View style={styles.row}>{children}</View>
  </Padded>
);

/**
 * The edge state leaves out Row and its padding so that the badges touch both sides of the screen.
 * In the last state, popoverHeight 2000 claims more height than a phone has below the badge, which
 * forces the upward opening.
 */
export const popovers: Section = {
  title: 'ZuPopover',
  states: {
    '靠左、居中、靠右': (
      <Row>
        <ZuPopover arrowPlace="left" contentView={replaced}>
          {badge('替换件')}
        </ZuPopover>
        <Turning />
        <ZuPopover arrowPlace="right" contentView={replaced}>
          {badge('替换件')}
        </ZuPopover>
      </Row>
    ),
    '居中，但紧靠屏幕边缘': (
      <View style={styles.row}>
        <ZuPopover contentView={replaced}>{badge('阶梯价')}</ZuPopover>
        <ZuPopover contentView={replaced}>{badge('阶梯价')}</ZuPopover>
      </View>
    ),
    下面放不下就在上面打开: (
      <Row>
        <ZuFlipPopover arrowPlace="left" contentView={replaced}>
          {badge('套件明细')}
        </ZuFlipPopover>
        <ZuFlipPopover arrowPlace="right" popoverHeight={2000} contentView={replaced}>
          {badge('总在上面')}
        </ZuFlipPopover>
      </Row>
    ),
  },
};

export const cutoffTimes: Section = {
  title: 'ZuCutoffTime',
  states: {
    两个时间: (
      <Padded>
        <ZuCutoffTime cutOffTimes={['11:30', '16:00']} excursionX={10} />
      </Padded>
    ),
    没有时间: (
      <Padded>
        <ZuCutoffTime cutOffTimes={[]} excursionX={10} />
      </Padded>
    ),
  },
};
