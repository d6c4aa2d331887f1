/*
 * Keeps the work orders of one surveyor in memory and answers the requests to list, open, transfer
 * and check in to them. It builds sample reports, then hands the same array, the set of visited
 * orders and `createReport` to the form routes, so both groups of routes see each other's changes.
 * An order usually goes from assigned to checked in to complete; a transfer takes it out of the
 * list. Each call of `surveyRoutes` starts with new samples.
 */
import type { TransferColleague, WorkOrder } from '#/features/accident/survey/reportRecords';
import { brandLogo } from '../identification/sampleCars';
import { photoOf } from '../pictures/pictures';
import { at, repairedCars } from '../repairs';
import { ok, type Routes, refused } from '../routing';
import type { Sent } from '../Sent';
import { type Report, surveyFormRoutes } from './surveyForms';

/** Work orders of the surveyor who is signed in, by what there is to do with them. */
export const sampleWorkOrders = {
  /** Nobody has been there yet. */
  new: '88001',
  /** The garage has turned the car down. */
  rejected: '88004',
  /** Of a case that has three cars. */
  complete: '88005',
} as const;

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** What it says of the insured's car and of the other two. */
const BIG_CASE = 'RDAA202644010000037555';

/**
 * Counted from the moment of the call, so the samples look recent whenever the routes are made.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();

const yes = 1;
const no = 0;

/**
 * Fills in a whole report and lets `more` overrule it. The merge is shallow: an `accidentCase` in
 * `more` replaces the entire object, so a caller that wants to change one field of it must spread
 * the old one, as the samples below do.
 */
const createReport = (id: string, more: Partial<Report>): Report => ({
  id,
  caseId: 'RDAA202644010000037600',
  caseListId: `L${id}`,
  isDraft: false,
  surveyorStatus: 'ASSIGNED',
  brandLogo: brandLogo('VW'),
  model: '大众 朗逸 2013款 1.6L 自动舒适版',
  distance: 18.5,
  createdDate: hoursAgo(1),
  createdByName: '李调度',
  createdByPhoneNumber: '02087654321',
  transferLogs: [],
  surveyorUserName: '周伟民',
  surveyorPhoneNumber: '13711100022',
  liabilityDetail: null,
  resources: null,
  caseInsurances: [{ insuranceNumber: 'PDAA202644010000118821', insuranceName: '商业险' }],
  repairLogs: [],
  accidentCase: {
    caseMain: 1,
    createdDate: hoursAgo(1.3),
    carNumber: '粤A7K2M9',
    vin: 'LSVAB2183E2104526',
    remark: '左转时与直行车辆相撞，双方车辆均有损失，无人员受伤',
    insuranceCode: 'PICC',
    reporterName: '坐席 1024',
    reporterPhoneNumber: null,
  },
  caseVehicle: {
    carBrandCode: 'VW',
    carBrandName: '大众',
    carOwnerName: '林女士',
    carOwnerPhoneNo: '13922217788',
  },
  caseAddress: {
    provinceGeoName: '广东省',
    cityGeoName: '广州市',
    countyGeoName: '白云区',
    villageGeoName: '太和镇',
    addressDetail: '广东省广州市白云区太和镇大源北路与石湖路交叉口往南 80 米，靠近加油站出口',
    latitude: 23.2706,
    longitude: 113.3582,
  },
  ...more,
});

/**
 * Spread into several samples, which therefore share its `liabilityDetail` and `resources`. That
 * works because the routes put new objects in their place and do not edit them.
 */
const surveyed: Partial<Report> = {
  surveyorStatus: 'COMPLETE',
  liabilityDetail: {
    accidentType: 'BOTH',
    bigAccident: no,
    airbagDeployment: yes,
    normalDriving: no,
    liabilityRatio: '70',
    remark: '前保险杠、左前大灯破损，气囊弹出',
  },
  resources: ['前保险杠', '左前大灯', '气囊'].map((caption) => ({
    resourceName: 'IMAGE',
    resourceValue: photoOf(caption),
  })),
};

/**
 * The part of a repair log that names the garage, with its labels written as short pairs.
 */
const garage = (labels: [type: string, value: string][]) => ({
  garageName: '广州市白云区顺达汽车维修服务有限公司',
  labels: labels.map(([labelType, labelValue]) => ({ labelType, labelValue })),
});

const sampleReports = (): Report[] => {
  // Built first because the other party's cars below copy its accident data and change what
  // differs.
  const order = createReport(sampleWorkOrders.new, {});
  // Has no date of its own: each log that uses it adds one, 3 hours ago for the rejected order and
  // 30 for the complete one.
  const pushed = {
    ...garage([
      ['IS_FIRST_RECOMMEND', '1'],
      ['GARAGE_LEVEL', 'A'],
    ]),
    logType: 'ASSIGN_GARAGE',
    logContent: '推修至维修厂',
    operateName: '周伟民',
    remark: '客户希望周五前取车',
  };
  // Four of these are open and 26 complete, so at the default size of 20 the completed list has a
  // second page with 6. The draft keeps the default case id and so belongs to the case of the
  // first order. The big case has one main car, 88005, and two others, 88006 and 88007, the last
  // without a plate.
  return [
    order,
    // The other party's car, not sent yet.
    {
      ...createReport('88002', {
        isDraft: true,
        distance: null,
        model: null,
        brandLogo: null,
        caseAddress: null,
        caseVehicle: null,
      }),
      accidentCase: {
        ...order.accidentCase,
        caseMain: 0,
        carNumber: null,
        createdDate: hoursAgo(0.5),
      } as Report['accidentCase'],
    },
    createReport('88003', {
      caseId: 'RDAA202644010000037588',
      surveyorStatus: 'CHECKIN',
      distance: 17.85,
      brandLogo: brandLogo('BENZ'),
      model: '奔驰 C级 2019款 C 260 L 运动版 & 夜色套件（北京奔驰，国产，9挡手自一体，后驱）',
      transferLogs: [{ createdDate: hoursAgo(5), operateName: '何佩珊' }],
      caseVehicle: {
        carBrandCode: 'BENZ',
        carBrandName: '奔驰',
        carOwnerName: '欧阳先生',
        carOwnerPhoneNo: '13822200011',
      },
    }),
    createReport(sampleWorkOrders.rejected, {
      ...surveyed,
      caseId: 'RDAA202644010000037570',
      surveyorStatus: 'RETURN_ASSIGN_GARAGE',
      repairLogs: [
        {
          ...garage([['GARAGE_LEVEL', 'A']]),
          logType: 'GARAGE_REJECT',
          createdDate: hoursAgo(2),
          logContent: '维修厂拒绝接车',
          operateName: '陈志强',
          remark: '本周工位已满',
        },
        { ...pushed, createdDate: hoursAgo(3) },
      ],
    }),
    createReport(sampleWorkOrders.complete, {
      ...surveyed,
      caseId: BIG_CASE,
      repairLogs: [{ ...pushed, createdDate: hoursAgo(30) }],
    }),
    ...['粤B D66688', null].map((carNumber, index) => ({
      ...createReport(`8800${6 + index}`, { ...surveyed, caseId: BIG_CASE, brandLogo: null, model: '比亚迪 秦 DM' }),
      accidentCase: { ...order.accidentCase, caseMain: 0, carNumber } as Report['accidentCase'],
    })),
    ...Array.from({ length: 23 }, (_, index) => {
      const { carBrandId, carModelInfo } = at(repairedCars, index);
      // Ids run from 88100 to 88122, clear of the named samples, and each order is a day older
      // than the one before, from 3 days to 25. A car without a brand gets no logo.
      return createReport(String(88_100 + index), {
        ...surveyed,
        caseId: `RDAA2026440100000${36_000 - index}`,
        brandLogo: carBrandId && brandLogo(carBrandId),
        model: carModelInfo,
        createdDate: new Date(Date.now() - (3 + index) * DAY).toISOString(),
      });
    }),
  ];
};

/**
 * The people an order can be handed to; the transfer route turns down any other user id.
 */
const colleagues: Sent<TransferColleague>[] = [
  { userId: 'S2', userName: '何佩珊', cellphone: '13711100033', avatar: '' },
  { userId: 'S3', userName: '阿卜杜热合曼·买买提', cellphone: '13711100044', avatar: null },
];

const isComplete = ({ surveyorStatus }: Report) => surveyorStatus === 'COMPLETE';

/** The cases that an insurer's surveyor works off. */
export const surveyRoutes = (): Routes => {
  // Shared with the form routes, so it is changed with `splice` and `unshift` and not reassigned.
  // A new array here would leave those routes working on the old one.
  const reports = sampleReports();
  // Filled at check-in and read by the form routes when they open a survey.
  const onSite = new Set<string>();
  // Finds drafts too, unlike the lookup in the form routes.
  const find = (id: unknown) => reports.find((report) => String(report.id) === String(id));
  // Picks the fields that a list row has, so surveys, logs and contact data stay out of the list.
  // `satisfies` checks the row against the app's type without widening it.
  const rowOf = ({ id = '', caseId, isDraft, surveyorStatus, brandLogo: logo, model, distance, ...more }: Report) =>
    ({
      id,
      caseId,
      isDraft,
      surveyorStatus,
      brandLogo: logo,
      model,
      distance,
      accidentCase: more.accidentCase,
      caseVehicle: more.caseVehicle,
      caseAddress: more.caseAddress,
    }) satisfies Sent<WorkOrder>;

  return {
    ...surveyFormRoutes({ reports, createReport, onSite }),
    'GET /accident/surveyor_case_list': ({ query: { statusType, pageNum = '1', pageSize = '20' } }) => {
      // Any status type other than COMPLETE gives the open orders, which include drafts and those
      // that a garage has turned down.
      const found = reports.filter((report) => isComplete(report) === (statusType === 'COMPLETE'));
      // Query values are text and pages count from 1: page 2 of size 20 starts at index 20.
      const [number, size] = [Number(pageNum), Number(pageSize)];
      return ok({ total: found.length, result: found.slice((number - 1) * size, number * size).map(rowOf) });
    },
    'GET /accident/surveyor_case_detail': ({ query: { id, caseListId } }) => {
      // The id goes first. The list of the other party's cars sends only `caseListId`, so a car
      // chosen there is opened by that.
      const report = id ? find(id) : reports.find((one) => one.caseListId === caseListId);
      return report ? ok(report) : refused(404, '工单不存在');
    },
    'GET /accident/surveyor/transfer/list': ({ query: { insuranceCode } }) => ok(insuranceCode ? colleagues : []),
    'POST /accident/surveyor/transfer': ({ body: { id, userId } }) => {
      const report = find(id);
      // Both the order and the colleague must exist before anything is changed.
      if (!report || !colleagues.some((colleague) => colleague.userId === userId)) {
        return refused(400, '工单已变动，请刷新');
      }
      // The order now belongs to someone else, so it leaves this surveyor's list for good.
      reports.splice(reports.indexOf(report), 1);
      return ok();
    },
    'POST /accident/surveyor/checkin': ({ body: { id, checkType } }) => {
      const report = find(id);
      if (!report) return refused(400, '工单已变动，请刷新');
      // Set for either kind of check-in; only 'onsite' also marks the order as visited, which the
      // survey form then shows.
      report.surveyorStatus = 'CHECKIN';
      if (checkType === 'onsite') onSite.add(String(id));
      return ok();
    },
    'GET /vehicle/get_three_car_list': ({ query: { caseId } }) =>
      ok({
        list: reports
          .filter((report) => report.caseId === caseId && report.accidentCase?.caseMain === 0 && !report.isDraft)
          .map(({ caseListId, brandLogo: logo, accidentCase, model }) => ({
            caseListId,
            brandLogo: logo,
            carNumber: accidentCase?.carNumber ?? null,
            modelName: model,
          })),
      }),
  };
};
