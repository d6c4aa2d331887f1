import { filterEmoji } from '#/core/format/emoji';
import { regExpTester } from '#/core/format/patterns';
import { filterSpace } from '#/core/format/texts';
import type { PostalAddress } from '#/services/PostalAddress';

/** Who receives the goods, as typed. */
export type Contact = { receiverName: string; mobile: string; landline: string };

export const contactOf = ({
  receiverName = '',
  contactNumber,
  cellphone,
  contactTel = '',
}: Partial<PostalAddress>) => ({
  receiverName,
  mobile: contactNumber || cellphone || '',
  landline: contactTel,
});

/** A text as it is saved: white space is taken out of its middle too. */
export const toSaved = (text?: string) => filterSpace(filterEmoji(text));

export const toSavedContact = ({ receiverName, mobile, landline }: Contact) => ({
  receiverName: toSaved(receiverName),
  cellphone: filterSpace(mobile),
  contactTel: filterSpace(landline),
});

export const isLandline = (landline: string) => regExpTester({ telephone: landline });

const complaints = {
  mobile: '手机号码格式输入有误，请您重新修正!',
  landline: '固定电话格式输入有误，请您重新修正!',
};

/** What is said on leaving the field of a number that can't be right. */
export const warningOf = (field: keyof typeof complaints, number: string) => {
  const isRight = field === 'mobile' ? regExpTester({ mobilephone: number }) : isLandline(number);
  return number && !isRight ? complaints[field] : undefined;
};

/** What keeps a contact from being saved. */
export const complaintOf = ({ receiverName, mobile }: Contact) => {
  if (!filterSpace(receiverName)) return '请输入姓名';
  if (!mobile) return '请输入手机号';
  return regExpTester({ mobilephone: mobile }) ? undefined : '亲，请填写真实的“手机号码”~';
};
