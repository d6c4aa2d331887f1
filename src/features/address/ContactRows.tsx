import { Toast } from '#/core/host/Toast';
import { FormInput } from '#/ui/fields/FormInput';
import { FormRow } from '#/ui/fields/FormRow';
import { type Contact, warningOf } from './contact';

type Props = { contact: Contact; onChange: (changed: Partial<Contact>) => void };

const warn = (warning?: string) => {
  if (warning) Toast.info(warning);
};

/** Who receives the goods. */
export const ContactRows = ({ contact: { receiverName, mobile, landline }, onChange }: Props) => (
  <>
    <FormRow label="收货人" isRequired>
      <FormInput
        inputAccessibilityLabel="收货人"
        placeholder="请填写收货人姓名"
        maxLength={20}
        value={receiverName}
        onChangeText={(text) => onChange({ receiverName: text })}
      />
    </FormRow>
    <FormRow label="手机号码" isRequired>
      <FormInput
        inputAccessibilityLabel="手机号码"
        type="mobile"
        placeholder="请填写收货人手机号"
        maxLength={11}
        value={mobile}
        onChangeText={(text) => onChange({ mobile: text })}
        onBlur={() => warn(warningOf('mobile', mobile))}
      />
    </FormRow>
    <FormRow label="固定电话">
      <FormInput
        inputAccessibilityLabel="固定电话"
        type="number"
        placeholder="(选填) 请填写固定电话"
        maxLength={20}
        value={landline}
        onChangeText={(text) => onChange({ landline: text })}
        onBlur={() => warn(warningOf('landline', landline))}
      />
    </FormRow>
  </>
);
