/*
 * Shows the contact, the place and the description of a case as form lines and keeps no state of
 * its own. Each field hands its owner a patch with just the names it changes, so the rest of the
 * record stays as it is. The area is the exception to one name per field: its three names arrive
 * together in one patch.
 */
import type { Change } from '#/core/async/useRecord';
import { AreaField } from '#/features/accident/survey/form/AreaField';
import { FormLine } from '#/features/accident/survey/form/FormLine';
import { PhoneInput } from '#/features/accident/survey/form/PhoneInput';
import { TextAreaInput } from '#/features/accident/survey/form/TextAreaInput';
import { TextSingleInput } from '#/features/accident/survey/form/TextSingleInput';
import type { ReportOtherData } from './editBody';

type Props = { otherData: ReportOtherData; onChange: Change<ReportOtherData> };

/** Who is to be called about a case, where it happened, and what. */
export const ReportOtherInfoItem = ({ otherData, onChange }: Props) => {
  // AreaField takes plain strings, so its three names fall back to empty ones here, while the
  // other fields may stay undefined. An otherData with more in it, such as the edited report with
  // its car, can be passed as it is.
  const { province = '', city = '', district = '', detailAddress, contactPerson, contactPhone, reason } = otherData;
  return (
    <>
      <FormLine label="联系人:">
        <TextSingleInput
          label="联系人"
          value={contactPerson}
          onChangeText={(text) => onChange({ contactPerson: text })}
          placeholder="请输入联系人姓名"
        />
      </FormLine>
      <FormLine label="地址:">
        <AreaField province={province} city={city} district={district} onChange={onChange} />
      </FormLine>
      <FormLine label="" required={false}>
        <TextSingleInput
          label="详细地址"
          value={detailAddress}
          onChangeText={(text) => onChange({ detailAddress: text })}
          placeholder="详细地址"
        />
      </FormLine>
      <FormLine label="手机号:">
        <PhoneInput value={contactPhone} onChangeText={(text) => onChange({ contactPhone: text })} />
      </FormLine>
      <FormLine label="案情描述:" isTall>
        <TextAreaInput
          label="案情描述"
          value={reason}
          onChangeText={(text) => onChange({ reason: text })}
          placeholder="请输入案情描述"
          maxLength={2000}
        />
      </FormLine>
    </>
  );
};
