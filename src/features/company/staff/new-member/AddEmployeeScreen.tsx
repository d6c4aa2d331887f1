/*
 * Name, phone number and post are kept in local state and go to `useCreation` as one request on
 * confirm, together with the company from the route. The stage that comes back drives the form,
 * and `isFixed` locks both inputs and the post from the moment of sending until the person is
 * known not to be there. After a lost answer, `findSame` lets the hook look in the company's list
 * for somebody of the same description instead of adding them twice.
 */
import { useState } from 'react';
import { UserRole } from '#/core/constants/enumerations';
import { COMMON, PERSONAL_CENTER } from '#/core/constants/texts';
import { or, paramsOf, type Read, text } from '#/core/format/readers';
import { checkCellPhoneNumber } from '#/core/format/validators';
import { dataOf, successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { PostField } from '#/features/company/staff/PostField';
import { StaffForm, StaffInput } from '#/features/company/staff/StaffForm';
import { addEmployee, getEmployeeList, getEmployeePost } from '#/features/company/staff/staffService';
import { useCreation } from '#/features/company/staff/useCreation';

const readParams = paramsOf({ companyId: or(text, '') });

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    AddEmployee: Read<typeof readParams>;
  }
}

/**
 * `PostField` gets the posts as plain ids and names; an answer without data gives an empty choice.
 */
const getPosts = async () => {
  const { data } = await getEmployeePost();
  return (data ?? []).map(({ labelId, labelName }) => ({ id: labelId, name: labelName }));
};

type NewEmployee = Parameters<typeof addEmployee>[0];

type Answer = Awaited<ReturnType<typeof addEmployee>>;

/**
 * The code alone is not enough: without `data.isSuccess` being true the answer is treated as a
 * refusal, and the form stays open.
 */
const isAdded = ({ errorCode, data }: Answer) => errorCode === ErrorCode.SUCCESS && data?.isSuccess === true;

/**
 * Name and phone number must both match. `useCreation` compares the ids found before sending with
 * those found afterwards: with 7 before and 7 and 9 after, 9 is the new member.
 */
const findSame = async ({ companyId, userName, cellphone }: NewEmployee) =>
  dataOf(await getEmployeeList(companyId), [])
    .filter((member) => member.userName === userName && member.cellphone === cellphone)
    .map(({ userId }) => userId);

/** Adds somebody to a garage of the older management. */
export const AddEmployeeScreen = ({ navigation }: ScreenProps) => {
  const { companyId } = readParams(navigation.state.params);
  const [userName, setUserName] = useState('');
  const [cellphone, setCellphone] = useState('');
  const [labelId, setLabelId] = useState<string>();
  const { submit, stage, isFixed } = useCreation({
    send: addEmployee,
    findSame,
    // The id that was found is not needed here, since `isAdded` looks only at the code and
    // `isSuccess`.
    answerFor: () => successOf({ isSuccess: true }),
    hasSucceeded: isAdded,
    failed: COMMON.toastDefaultError,
    onDone: navigation.goBack,
  });

  return (
    <StaffForm
      navigation={navigation}
      isComplete={Boolean(userName && checkCellPhoneNumber(cellphone, false) && labelId)}
      onConfirm={() =>
        submit({ companyId, userName, cellphone, roleId: UserRole.COMPANY_STAFF, labelId: labelId ?? '' })
      }
      stage={stage}
    >
      <StaffInput
        label={PERSONAL_CENTER.addEmployeeName}
        placeholder={PERSONAL_CENTER.addEmployeeNamePlaceholder}
        editable={!isFixed}
        value={userName}
        onChangeText={setUserName}
      />
      <StaffInput
        label={PERSONAL_CENTER.addEmployeePhone}
        placeholder={PERSONAL_CENTER.addEmployeePhonePlaceholder}
        type="mobile"
        maxLength={11}
        editable={!isFixed}
        value={cellphone}
        onChangeText={setCellphone}
      />
      <PostField getPosts={getPosts} chosenId={labelId} onChoose={setLabelId} isFixed={isFixed} />
    </StaffForm>
  );
};
