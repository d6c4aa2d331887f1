import { AccidentTabStatus, type CaseStatus, type TabNumberData } from '#/features/accident/cases/caseService';
import { TextColor } from '#/theme/palette';

type Look = { bgColor: string; textColor: string; statusBgColor: string; statusText: string; btnText: string };

const grey = { bgColor: '#EAECEF', textColor: TextColor.COLOR_646566, statusBgColor: '#979899', btnText: '' };
const inColour = (colour: string, bgColor: string, statusText: string, btnText = ''): Look => ({
  bgColor,
  textColor: colour,
  statusBgColor: colour,
  statusText,
  btnText,
});

const looks: Partial<Record<CaseStatus, Look>> = {
  pending: inColour('#FC6405', '#FCE7D9', '待跟进', '跟进'),
  arriving: inColour(TextColor.TEXT_CLICK, '#DAEEFE', '即将到店', '车辆到店'),
  completed: inColour('#32B418', '#D4F2CE', '已完成'),
  reject_repair: { ...grey, statusText: '车主拒绝' },
};

/** How a case looks, and what can be done about it. */
export const getListTabStyle = (status?: CaseStatus): Look =>
  (status && looks[status]) ?? { ...grey, statusText: '拒绝' };

/** Nobody is called about a case that somebody has refused. */
export const isRefused = (status?: CaseStatus) =>
  status === AccidentTabStatus.Rejected || status === AccidentTabStatus.RejectRepair;

type Tab = { title: string; status: CaseStatus; count?: keyof TabNumberData };

export const NomalListTab: Tab[] = [
  { title: '待跟进', status: AccidentTabStatus.Pending, count: 'pendingCount' },
  { title: '即将到店', status: AccidentTabStatus.Arriving, count: 'arrivingCount' },
  { title: '拒绝到店', status: AccidentTabStatus.RejectRepair, count: 'rejectedCount' },
  { title: '全部', status: AccidentTabStatus.All },
];
