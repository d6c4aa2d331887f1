/*
 * Shows ZuInputItem empty, filled, labelled, masked, read-only and multiline. Field keeps the text
 * in state, which makes the controlled input editable in the preview.
 */
import { useState } from 'react';
import { getRealSize } from '#/core/device/size';
import { ZuInputItem, type ZuInputItemProps } from '#/ui/fields/ZuInputItem';
import { Padded } from '../Padded';
import type { Section } from '../Section';

const inset = { paddingHorizontal: getRealSize(24) };

/**
 * The value prop seeds the state once and is then ignored. The inset comes before the spread so a
 * state may replace it, while value and onChangeText come after it so that Field keeps control of
 * the text.
 */
const Field = ({ value = '', ...props }: ZuInputItemProps) => {
  const [text, setText] = useState(value);
  return (
    <Padded>
      <ZuInputItem style={inset} {...props} value={text} onChangeText={setText} />
    </Padded>
  );
};

/**
 * The phone sample fills its limit exactly: 11 digits and 2 spaces make 13 characters.
 */
export const inputs: Section = {
  title: 'ZuInputItem',
  states: {
    空: <Field placeholder="请输入姓名" />,
    已填写: <Field value="王建国" />,
    带标签的手机号: (
      <Field type="phone" hint="手机" hintStyle={{ width: getRealSize(120) }} value="138 1234 5678" maxLength={13} />
    ),
    密码: <Field type="password" value="Garage2024" />,
    文字很长: <Field value="上海市浦东新区张江高科技园区祖冲之路二二八八弄三号楼一层汽车维修车间" />,
    不可编辑: <Field editable={false} value="不能修改" />,
    多行: (
      <Field
        multiline
        autoHeight
        value={'前保险杠下部格栅总成\n左前大灯（带随动转向）\n右后门外拉手'}
        inputStyle={{ minHeight: getRealSize(160), paddingVertical: getRealSize(20) }}
      />
    ),
  },
};
