import { partition } from 'es-toolkit/array/partition';
import type { CompanyUser } from '#/features/company/staff/staffService';

/** Whoever has applied waits for an answer; the others serve. */
export const VelkEmployeeItemType = {
  VelkEmployeeItemTypeDefault: 'Default',
  VelkEmployeeItemTypeApprove: 'Approve',
} as const;
export type ItemType = (typeof VelkEmployeeItemType)[keyof typeof VelkEmployeeItemType];

export type Account = { kind: ItemType; user: CompanyUser };
export type AccountRow = { kind: 'heading'; key: string; text: string } | (Account & { key: string; isLast: boolean });

const section = (text: string, accounts: Account[]): AccountRow[] => [
  { kind: 'heading', key: text, text },
  ...accounts.map((account, index) => ({
    ...account,
    key: `${account.kind} ${account.user.userLoginId}`,
    isLast: index === accounts.length - 1,
  })),
];

/** The list as it is read: first who waits for an answer, then who serves; nothing in a garage without anybody. */
export const accountRows = (accounts: Account[], total?: number): AccountRow[] => {
  const [pending, serving] = partition(accounts, ({ kind }) => kind === 'Approve');
  if (serving.length === 0) return [];
  return [
    ...(pending.length > 0 ? section('待审批员工申请', pending) : []),
    ...section(`在职员工（${total ?? serving.length}人）`, serving),
  ];
};
