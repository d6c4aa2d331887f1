import type { CompanyUser } from '#/features/company/staff/staffService';

/** Whoever has applied waits for an answer; the others serve. */
export const VelkEmployeeItemType = {
  VelkEmployeeItemTypeDefault: 'Default',
  VelkEmployeeItemTypeApprove: 'Approve',
} as const;
type ItemType = (typeof VelkEmployeeItemType)[keyof typeof VelkEmployeeItemType];

export type AccountRow =
  { kind: 'heading'; key: string; text: string } | { kind: ItemType; key: string; user: CompanyUser; isLast: boolean };

const section = (kind: ItemType, text: string, users: CompanyUser[]): AccountRow[] => [
  { kind: 'heading', key: kind, text },
  ...users.map((user, index) => ({
    kind,
    key: `${kind} ${user.userLoginId}`,
    user,
    isLast: index === users.length - 1,
  })),
];

/** The list as it is read: first who waits for an answer, then who serves. */
export const accountRows = (pending: CompanyUser[], serving: CompanyUser[], total = serving.length): AccountRow[] => [
  ...(pending.length > 0 ? section('Approve', '待审批员工申请', pending) : []),
  ...section('Default', `在职员工（${total}人）`, serving),
];
