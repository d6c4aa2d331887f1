/*
 * Plays the platform's side of accident cases referred to a garage: it builds sample cases in
 * memory and answers the requests that list, count, open and move them on. A flat sample becomes a
 * pair of list row and detail, and the handlers look a pair up by case number and list number
 * together. Both halves hold the status, so a change goes through `move`, and `note` then logs it.
 * A case goes from pending to arriving to completed, or off to reject_repair. Changes edit the
 * cases in place and last as long as the routes made with them.
 */
import type {
  AccidentCaseRow,
  CaseKey,
  FollowUpInfo,
  getAccidentDetailData,
} from '#/features/accident/cases/caseService';
import { photoOf } from '../pictures/pictures';
import { at, repairedCars } from '../repairs';
import { ok, type Routes, refused } from '../routing';
import type { Sent } from '../Sent';

/**
 * Derived from what the app's own getter returns, so a sample that no longer fits the detail fails
 * type checking. `typeof` on a type import loads nothing of the service at run time.
 */
type Detail = NonNullable<Awaited<ReturnType<typeof getAccidentDetailData>>['data']>;
/** What the list shows of a case, and what only its page does. */
type ReferredCase = { row: Sent<AccidentCaseRow>; detail: Sent<Detail> };

/** Cases that were referred to the garage, by what there is to do with them. */
export const sampleCases = {
  /** Its owner waits for a call. */
  pending: 'RDAA202644010000037512',
  arriving: 'RDAA202644010000037498',
} as const;

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/**
 * Both policies run from 200 days before `now` to 165 days after it, so they are in force whenever
 * the samples are built. One cover has no amount, so the page also gets a cover without a sum.
 */
const policies = (now: number): Detail['insurances'] => [
  {
    insuranceType: '交强险',
    policyNumber: 'PDZA202644010000118820',
    validFrom: now - 200 * DAY,
    validTo: now + 165 * DAY,
    coverage: [{ type: '死亡伤残赔偿限额', amount: 180_000 }],
  },
  {
    insuranceType: '机动车商业保险',
    policyNumber: 'PDAA202644010000118821',
    validFrom: now - 200 * DAY,
    validTo: now + 165 * DAY,
    coverage: [
      { type: '机动车损失保险', amount: 126_800.5 },
      { type: '机动车第三者责任保险（含法定节假日限额翻倍附加险）', amount: 2_000_000 },
      { type: '玻璃单独破碎险', amount: undefined },
    ],
  },
];

/**
 * One array serves every case that has a survey, so editing it in place would change them all.
 */
const photos = ['前保险杠', '左前大灯', '前机盖', '左前叶子板', '水箱框架', '气囊'].map((caption) => ({
  type: 'IMAGE',
  url: photoOf(caption),
}));

/**
 * Vehicle and case fields lie flat in one object, and whatever is left out gets a default in
 * `createCase`. `more` replaces whole parts of the detail, such as the follow-up records.
 */
type Sample = Partial<Sent<Detail['vehicleInfo'] & Detail['caseInfo']>> & {
  caseNumber: string;
  caseListNumber?: number;
  hoursAgo: number;
  district: string;
  distance?: number | null;
  more?: Partial<Sent<Detail>>;
};

/**
 * Spreads one flat sample over the row and the detail, so that both agree on number, time, status,
 * car and owner.
 */
const createCase = (sample: Sample, now: number): ReferredCase => {
  const { caseNumber, caseListNumber = 1, hoursAgo, district, distance = null, more, ...fields } = sample;
  // With `hoursAgo` 26 this is 93,600,000 ms before `now`.
  const timestamp = now - hoursAgo * HOUR;
  const { brandId = null, modelName = null, plateNumber = null, status = 'pending' } = fields;
  // A default stands in for a missing field but not for null: a sample without an owner gets this
  // one, while the sample that says null keeps null in the row and in the detail.
  const { carOwnerName = '林女士', carOwnerPhone = '13922217788', accidentLocation } = fields;
  const address = accidentLocation?.detailedAddress ?? null;
  // Order matters in the detail. `fields` comes after the defaults of `caseInfo`, so a sample can
  // overrule them, and `more` comes last, so its null for `surveyInfo` or `insurances` wins over
  // the filled-in part.
  return {
    row: {
      caseNumber,
      caseListNumber,
      status,
      plateNumber,
      timestamp,
      vehicleInfo: { brandId, name: modelName },
      contact: { name: carOwnerName, phone: carOwnerPhone },
      location: { district, address, distance },
    },
    detail: {
      vehicleInfo: {
        brandId,
        plateNumber,
        modelName,
        vin: fields.vin ?? null,
        carOwnerName,
        carOwnerPhone,
        isThirdCar: fields.isThirdCar ?? false,
      },
      caseInfo: {
        caseNumber,
        timestamp,
        status,
        accidentType: 'BOTH',
        customerType: '标的车',
        isMajorCase: 0,
        isAirbagDeployed: 0,
        isDriving: 1,
        liabilityRatio: 0.7,
        accidentCause: null,
        accidentLocation: accidentLocation ?? null,
        ...fields,
      },
      surveyInfo: {
        surveyor: '周伟民',
        surveyorPhone: '13711100022',
        damageDescription: '前保险杠、左前大灯破损，前机盖变形，水箱框架移位',
        images: photos,
      },
      insurances: policies(now),
      followUpRecords: [],
      ...more,
    },
  };
};

const place = (detailedAddress: string, latitude: number, longitude: number) => ({
  detailedAddress,
  coordinates: { latitude, longitude },
});

/**
 * Takes one `now` for all cases, so their times keep fixed distances. The cases stand newest
 * first, from 1 hour ago to 120 + 23 * 7 = 281 hours ago, and the list route keeps that order
 * without sorting.
 */
const sampleReferrals = (now: number) => {
  // Two of these share a case number and differ in `caseListNumber`, so the number alone does not
  // identify a case.
  const named: Sample[] = [
    {
      caseNumber: sampleCases.pending,
      hoursAgo: 1,
      district: '白云区',
      distance: 3.2,
      brandId: 'VW',
      modelName: '大众 朗逸 2013款 1.6L 自动舒适版',
      plateNumber: '粤A 7K2M9',
      vin: 'LSVAB2183E2104526',
      accidentCause: '标的车在路口左转时与直行车辆相撞，双方车辆均有损失，无人员受伤',
      accidentLocation: place('广东省广州市白云区太和镇大源北路与石湖路交叉口往南 80 米', 23.2706, 113.3582),
    },
    {
      caseNumber: sampleCases.arriving,
      hoursAgo: 26,
      status: 'arriving',
      district: '天河区',
      distance: 12.7,
      brandId: 'TOYOTA',
      modelName: '丰田 凯美瑞 2.5L',
      plateNumber: '粤A D12345',
      vin: 'JTEBX9FJ3F5081234',
      carOwnerName: '欧阳建国（广州市顺风网约车服务有限公司）',
      carOwnerPhone: '13609008800',
      isThirdCar: true,
      accidentType: 'SINGLE',
      customerType: '三者车',
      isDriving: 0,
      isAirbagDeployed: 1,
      isMajorCase: 1,
      liabilityRatio: 1,
      accidentLocation: place('天河区车陂路', 23.1254, 113.3961),
      more: {
        followUpRecords: [
          {
            timestamp: now - 20 * HOUR,
            operator: '陈志强',
            content: '接受到店，需要拖车',
            remark: '明天上午到，走高速',
          },
          { timestamp: now - 25 * HOUR, operator: '陈志强', content: '未接电话', remark: null },
        ],
      },
    },
    // The same case, referred once more.
    {
      caseNumber: sampleCases.arriving,
      caseListNumber: 2,
      hoursAgo: 26,
      status: 'rejected',
      district: '天河区',
      brandId: 'BYD',
      modelName: '比亚迪 秦 DM',
      plateNumber: '粤B D66688',
    },
    {
      caseNumber: 'RDAA202644010000037333',
      hoursAgo: 90,
      status: 'reject_repair',
      district: '越秀区',
      distance: 0,
      brandId: 'HONDA',
      modelName: '本田 雅阁',
      plateNumber: '粤A 6X771',
    },
    // Hardly anything is known.
    {
      caseNumber: 'RDAA202644010000037300',
      hoursAgo: 100,
      status: 'completed',
      district: '番禺区',
      carOwnerName: null,
      carOwnerPhone: null,
      more: { surveyInfo: null, insurances: null, followUpRecords: null },
    },
  ];
  // Fills further pages of the list. Numbers count down from 36900 to 36877, which keeps them at
  // five digits and apart from the named ones; each third case, from index 0, is pending, which
  // makes 8 of 24.
  const others = Array.from({ length: 24 }, (_, index): Sample => {
    const { carBrandId, carModelInfo, vin } = at(repairedCars, index);
    return {
      caseNumber: `RDAA2026440100000${String(36_900 - index)}`,
      hoursAgo: 120 + index * 7,
      status: index % 3 === 0 ? 'pending' : 'completed',
      district: '海珠区',
      distance: 5 + index,
      brandId: carBrandId,
      modelName: carModelInfo,
      vin,
      plateNumber: `粤A ${String(10_000 + index * 37)}`,
      accidentLocation: place(`海珠区新港东路 ${index + 1} 号`, 23.1, 113.36),
    };
  });
  return [...named, ...others].map((sample) => createCase(sample, now));
};

/**
 * `rejectRepair` is tested first, so it decides the text even if a visit status or a trailer was
 * sent along.
 */
const doneText = ({ rejectRepair, repairVisitStatus, needTrailer }: FollowUpInfo) => {
  if (rejectRepair) return '拒绝本次维修';
  if (repairVisitStatus === 'REJECT_REPAIR') return '拒绝到店';
  return `接受到店，${needTrailer ? '需要' : '不需要'}拖车`;
};

/** The cases that insurers have referred to a garage. */
export const caseRoutes = (): Routes => {
  // Built anew on each call of `caseRoutes`, so new routes start from the untouched samples. The
  // handlers below share this array.
  const cases = sampleReferrals(Date.now());
  // Both parts of the key must match. The list number may come as text, hence `Number`; if it is
  // missing, NaN equals nothing and no case is found.
  const find = ({ caseNumber, caseListNumber }: Partial<CaseKey>) =>
    cases.find(({ row }) => row.caseNumber === caseNumber && row.caseListNumber === Number(caseListNumber));
  // Matches a part of the case number, plate or VIN. The space in a plate is dropped first, so
  // 粤A7K2M9 finds 粤A 7K2M9. An empty keyword finds every case, because each has a case number, and
  // a null plate or VIN simply does not match.
  const search = (keyword = '') =>
    cases.filter(({ row, detail }) =>
      [row.caseNumber, row.plateNumber, detail.vehicleInfo?.vin].some((text) =>
        text?.replace(' ', '').includes(keyword),
      ),
    );
  // The list and the counts read the row, the case page reads the detail, so both copies of the
  // status must change together.
  const move = ({ row, detail }: ReferredCase, status: NonNullable<AccidentCaseRow['status']>) => {
    row.status = status;
    detail.caseInfo = { ...detail.caseInfo, status } as typeof detail.caseInfo;
  };
  // Puts the newest record first. The records can be null, as in the sample of which hardly
  // anything is known, hence the empty array.
  const note = ({ detail }: ReferredCase, operator: string, content: string, remark: string | null) => {
    detail.followUpRecords = [{ timestamp: Date.now(), operator, content, remark }, ...(detail.followUpRecords ?? [])];
  };

  return {
    'GET /cases/list': ({ query: { status = 'all', keyword, page = '1', pageSize = '10', longitude } }) => {
      const found = search(keyword).filter(({ row }) => status === 'all' || row.status === status);
      // Query values are text. Page 2 of size 10 takes the indexes 10 to 19, and a page past the
      // end gives an empty list. The distance is sent only if the request has a longitude, since
      // it depends on where the user is.
      const [number, size] = [Number(page), Number(pageSize)];
      return ok({
        page: number,
        totalPages: Math.ceil(found.length / size),
        list: found.slice((number - 1) * size, number * size).map(({ row }) => ({
          ...row,
          location: { ...row.location, distance: longitude ? row.location?.distance : null },
        })),
      });
    },
    'GET /cases/count': ({ query: { keyword } }) => {
      // Counts follow the keyword but not a status filter, so they stay the same while the user
      // switches between statuses.
      const found = search(keyword);
      const countOf = (...counted: unknown[]) => found.filter(({ row }) => counted.includes(row.status)).length;
      return ok({
        pendingCount: countOf('pending'),
        arrivingCount: countOf('arriving'),
        rejectedCount: countOf('reject_repair'),
      });
    },
    'GET /cases/detail': ({ query }) => {
      const found = find(query);
      return found ? ok(found.detail) : refused(404, '案件不存在');
    },
    'POST /cases/submit_follow_up_info': ({ body }) => {
      const info = body as FollowUpInfo & CaseKey & { userName: string };
      const found = find(info);
      // An unknown case and one that is past follow-up get the same answer: a normal response with
      // `isSuccess` false, not an error status.
      if (!found || !['pending', 'arriving'].includes(String(found.row.status))) return ok({ isSuccess: false });
      // The form can refuse in two ways, and both end in the same status. Otherwise the case
      // becomes arriving, or stays so when it is followed up again.
      const refuses = info.rejectRepair || info.repairVisitStatus === 'REJECT_REPAIR';
      move(found, refuses ? 'reject_repair' : 'arriving');
      note(found, info.userName, doneText(info), info.remark);
      return ok({ isSuccess: true });
    },
    'POST /cases/submit_vehicle_to_store': ({ body }) => {
      const found = find(body);
      // The optional chain covers an unknown case too, as undefined is not 'arriving'. Once
      // completed, a second submission ends here.
      if (found?.row.status !== 'arriving') return ok({ isSuccess: false });
      move(found, 'completed');
      note(found, String(body.userName), '车辆已到店', null);
      return ok({ isSuccess: true });
    },
  };
};
