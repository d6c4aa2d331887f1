/*
 * Shows ZuButton in four looks, enabled and disabled, then with an overlong text and in a small
 * size. Looks maps the list of types to buttons for the first two states; the other two build
 * their buttons in place inside Padded.
 */
import { View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ZuButton, type ZuButtonType } from '#/ui/buttons/ZuButton';
import { Padded } from '../Padded';
import type { Section } from '../Section';

const looks: ZuButtonType[] = ['primary', 'lightGray', 'lightRed', 'lightRedTransparent'];
const small = { width: getRealSize(200), height: getRealSize(60), fontSize: getRealSize(26) };

/**
 * Each type serves as the button's text and as its React key too, so the entries of looks must
 * stay distinct.
 */
const Looks = ({ disabled = false }) => (
  <Padded>
    {looks.map((type) => (
      <ZuButton key={type} type={type} text={type} disabled={disabled} style={{ marginBottom: getRealSize(24) }} />
    ))}
  </Padded>
);

export const buttons: Section = {
  title: 'ZuButton',
  states: {
    四种样式: <Looks />,
    不可用: <Looks disabled />,
    文字很长: (
      <Padded>
        <ZuButton text="确认并提交全部配件的采购订单，然后前往收银台付款" />
      </Padded>
    ),
    小按钮: (
      <Padded>
        <View style={{ flexDirection: 'row', gap: getRealSize(20) }}>
          <ZuButton text="查看物流" type="lightGray" style={small} />
          <ZuButton text="去支付" style={small} />
          <ZuButton text="再次购买" type="lightRed" style={small} />
        </View>
      </Padded>
    ),
  },
};
