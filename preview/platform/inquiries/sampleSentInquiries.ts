/*
 * Builds the sent inquiries that a session starts with and the function that makes further ones.
 * One counter in createSentInquiries gives each inquiry its number and decides its car, staff
 * member, channel and age. The samples therefore have to be created in the order of the numbers in
 * sampleSentInquiries. Parts and notes come from small builders that fill in defaults.
 */
import { InquiryStateText } from '#/core/constants/enumerations';
import type { InquiryNeed } from '#/features/inquiries/inquiryDetailRecords';
import type { InquiryStateId } from '#/features/inquiries/inquiryRecords';
import type { SupplementNeed, SupplementRecord } from '#/features/inquiries/supplementRecords';
import type { InquiryId } from '#/services/ids';
import { sampleChannels, sampleStaff } from '../company/sampleStaff';
import { sampleVins } from '../identification/sampleCars';
import { photoOf } from '../pictures/pictures';
import { at, baskets, dayOf, repairedCars } from '../repairs';
import type { Sent } from '../Sent';

/** Inquiries that the garage has sent, by what there is to do with them. The list goes on with many more. */
export const sampleSentInquiries = {
  /** Its decoders ask for pictures and names, and have seen some. */
  asked: 'XD3001',
  /** Came back with a reason; its parts have numbers and a history. */
  returned: 'XD3002',
  /** Takes more qualities. */
  quoted: 'XD3003',
  /** Takes no more. */
  full: 'XD3004',
  closed: 'XD3005',
  /** Goes on under another number, since its VIN was wrong. */
  otherVin: 'XD3006',
  accident: 'XD3007',
  /** Too short a VIN to be asked for again. */
  shortVin: 'XD3008',
  /** Its quotes are there, with all that can go wrong when they are bought. */
  toBuy: 'XD2001',
};

/** A part that a garage asks for, with what its decoders make of it. */
export type AskedPart = {
  /**
   * Blank until create numbers it, as in XD3001-1; a supplement names its part by this id.
   */
  id: string;
  name: string;
  quantity: number;
  /** What its decoders still want. */
  asks?: { requireType: NonNullable<SupplementNeed['requireType']>; isNameUnclear?: boolean } | undefined;
  /**
   * While it is set, no supplement for the part is accepted.
   */
  isBeingDecoded?: boolean;
  /**
   * An ordered part takes no more supplements, except for a new name.
   */
  isOrdered?: boolean;
  decoderRemark?: string;
  decoderPictures?: string[];
  /** The newest first. */
  notes: Sent<SupplementRecord>[];
  /**
   * Being there at all makes the part count as decoded, even as an empty list.
   */
  results?: Partial<Sent<InquiryNeed['oeResults'][number]>>[];
  isSupplierAdd?: boolean;
};

export type SentInquiry = {
  inquiryId: InquiryId;
  statusId: InquiryStateId;
  /**
   * Null without a known brand; the list filter then compares it as an empty text.
   */
  carBrandId: string | null;
  carModelName: string;
  vin: string | null;
  licensePlate: string | null;
  channelName: string;
  channelId: string;
  createdBy: string;
  createdName: string;
  /**
   * In milliseconds and possibly with a fraction, so the list rounds it.
   */
  createdStamp: number;
  /**
   * Names as in sampleQualities, not ids.
   */
  qualities: string[];
  parts: AskedPart[];
  /** Parts that its decoders ask about only after somebody has looked; then they are news until the next look. */
  later: AskedPart[];
  /**
   * How many parts the last reading of the needs moved over from later.
   */
  news: number;
  /** What its detail says besides. */
  more?: Record<string, unknown>;
};

/** The qualities that an inquiry can ask for. */
export const sampleQualities = [
  { qualityId: 'ORIGINAL', qualityName: '原厂件' },
  { qualityId: 'BRAND', qualityName: '品牌件' },
  { qualityId: 'DISMANTLED', qualityName: '拆车件' },
  { qualityId: 'SUPPORTING', qualityName: '原厂配套件（带品牌标）' },
  { qualityId: 'OTHER', qualityName: '其他' },
];

/**
 * In milliseconds. Eight of them are added before toISOString writes a time in UTC, so the text
 * shows the clock of UTC+8 whatever zone the machine is in: 20:30 UTC is written as 04:30.
 */
const HOUR = 3_600_000;

/** By the garages' clock. */
const writtenTime = (time: number) => `${dayOf(time)} ${new Date(time + 8 * HOUR).toISOString().slice(11, 16)}`;

/**
 * The time is taken at each call, so a note that a garage sends later is dated by its sending;
 * fields in more win over these defaults.
 */
export const note = (describe: string, more: Sent<Partial<SupplementRecord>> = {}): Sent<SupplementRecord> => ({
  noteType: 'supplement',
  describe,
  createdTime: writtenTime(Date.now()),
  userNeedImgUrls: null,
  attachedPictureUrls: null,
  oldPictureUrls: [],
  partNumPictureUrls: [],
  ...more,
});

/**
 * What was said when the inquiry was sent: without a time of its own, and last in a part's notes
 * since those run from new to old.
 */
const firstNote = (describe: string, pictures: string[] = []) =>
  note(describe, { noteType: 'inquiry', createdTime: null, attachedPictureUrls: pictures.map(photoOf) });

/**
 * Each call makes a new notes list. The id stays blank because create sets it.
 */
const part = (name: string, more: Partial<AskedPart> = {}): AskedPart => ({
  id: '',
  name,
  quantity: 1,
  notes: [],
  ...more,
});

const longRemark = '请拍清楚零件上的钢印号，或者卡扣一侧的标签；如果标签已经脱落，请量一下安装孔的间距并写在备注里';

/**
 * Three parts that still ask for something, then one each with earlier notes, being decoded,
 * ordered and added by a supplier. The times in the notes are worked out once, when the module
 * loads, not for each session.
 */
const askedParts = [
  part('左前大灯总成', { asks: { requireType: 'ALL' }, decoderRemark: longRemark, notes: [firstNote('原车是氙气灯')] }),
  part('前刹车片', {
    quantity: 2,
    asks: { requireType: 'OLD_PART_PICTURE' },
    decoderRemark: '有两种尺寸',
    decoderPictures: ['尺寸A', '尺寸B', '报警线'].map(photoOf),
  }),
  part('底盘护板', { asks: { requireType: 'NULL', isNameUnclear: true } }),
  part('水箱', {
    notes: [
      note('接口在左侧', {
        createdTime: writtenTime(Date.now() - 5 * HOUR),
        oldPictureUrls: [photoOf('水箱')],
        partNumPictureUrls: [photoOf('钢印')],
      }),
      firstNote('漏水', ['漏水点']),
    ],
  }),
  part('右倒车镜总成', { isBeingDecoded: true, notes: [firstNote('带电加热和转向灯')] }),
  part('机油滤清器', { isOrdered: true, notes: [firstNote('')] }),
  part('冷凝器支架', { isSupplierAdd: true }),
];

/**
 * The samples cut this list by position: slice(1) leaves out the headlamp with its two results,
 * slice(0, 1) keeps only that. A change of order changes those samples. The third part has no
 * results and so stays undecoded.
 */
const returnedParts = [
  part('左前大灯总成', {
    notes: [
      note('车主说是高配，带日行灯', { oldPictureUrls: ['大灯正面', '大灯背面'].map(photoOf) }),
      note('', { partNumPictureUrls: [photoOf('标签')], createdTime: writtenTime(Date.now() - 30 * HOUR) }),
      firstNote('要原厂的', ['车头']),
    ],
    results: [
      { partsName: '左前大灯总成（卤素）', partsNum: '5QD811700B', qualitiesType: ['原厂件', '品牌件'] },
      {
        partsName: '左前大灯总成（氙气）',
        partsNum: null,
        remark: '氙气大灯需提供配置代码',
        remarkImgs: [photoOf('铭牌')],
      },
    ],
  }),
  part('前保险杠', { notes: [firstNote('')], results: [{ partsName: '前保险杠', partsNum: '5QD521190B' }] }),
  part('发动机舱盖左侧铰链螺栓防尘帽（原车颜色）', { quantity: 12 }),
  part('大灯支架', { isSupplierAdd: true, results: [{ partsName: '大灯支架', partsNum: 'ADDED1' }] }),
];

const reason = '上传的图片与车型不符，请核对车架号后重新询价';
/**
 * Goes into more, which toDetail spreads last, so these fields would win over its own of the same
 * name.
 */
const details = {
  isOpenInvoice: true,
  qualityShowType: 'WHOLE_QUALITY',
  contactNumber: '13800138000',
  inquiryAddress: '广东省广州市白云区太和镇大源南路17号顺达汽修',
};

const statuses: InquiryStateId[] = ['QUOTE', 'UNQUOTE', 'DECODE', 'QUOTE', 'RETURNED', 'ABATE', 'IS_CLOSED', 'EXPIRED'];
const OTHERS = 512;

/** The inquiries of a session that has just begun, the newest first. */
export const createSentInquiries = () => {
  let count = 0;
  // Given fields are spread last and replace whatever the counter chose. Part ids are built before
  // that: they follow the counter even when another inquiryId is given.
  const create = (parts: AskedPart[], given: Partial<SentInquiry> = {}): SentInquiry => {
    // Raised before use, so the first inquiry is XD3001. The first eight lie 0.7 hours apart;
    // after them the age is count * count / 3 hours, which makes the ninth 27 hours old and the
    // twelfth 48.
    count += 1;
    const inquiryId = `XD${3000 + count}`;
    const { carModelInfo, ...car } = at(repairedCars, count - 1);
    const { userId: createdBy, userName: createdName } = at(sampleStaff, count - 1);
    const { channelId, displayName: channelName } = at(sampleChannels, count);
    // Parts and their notes lists are copied, because several samples share the same parts.
    // Without the copies, a note or name added to one inquiry would show up in the others.
    return {
      inquiryId,
      statusId: 'UNQUOTE',
      ...car,
      carModelName: carModelInfo,
      channelId,
      channelName,
      createdBy,
      createdName,
      createdStamp: Date.now() - count * (count < 9 ? 0.7 : count / 3) * HOUR,
      qualities: ['原厂件', '品牌件'],
      later: [],
      news: 0,
      parts: parts.map((asked, index) => ({ ...asked, id: `${inquiryId}-${index + 1}`, notes: [...asked.notes] })),
      ...given,
    };
  };
  // With "as const" the status keeps its literal type and fits SentInquiry. A sample that gives
  // its own more replaces this one whole, and so has to spread back.more again.
  const back = { statusId: 'RETURNED', more: { ...details, remarkForStatusChanged: reason } } as const;

  // The place in this list decides the number: the first becomes XD3001, the eighth XD3008. Put
  // new samples after these, or the constants point at other inquiries.
  const samples = [
    create(askedParts, {
      statusId: 'DECODE',
      later: [part('节温器', { id: 'later', asks: { requireType: 'PART_NUM_PICTURE' } })],
    }),
    create(returnedParts, {
      ...back,
      more: {
        ...back.more,
        isAnonymous: true,
        vinPicture: photoOf('车架号'),
        picDemand: ['NAMEPLATE', 'TAILSTOCK'],
        picDemandUrls: ['铭牌', '车尾'].map(photoOf),
        partsListUrls: ['清单1', '清单2', '清单3', '清单4', '清单5'].map(photoOf),
        remarks: '清单里打钩的不用报',
        seriesId: 'TOYOTA-GRJ150L',
        locationId: 'JP',
        inquiryQuoteStores: [{ storeId: 'S1' }],
      },
    }),
    create(returnedParts.slice(1), { statusId: 'QUOTE' }),
    create(returnedParts.slice(1), { statusId: 'QUOTE', qualities: ['原厂件', '品牌件', '拆车件', '其他'] }),
    create(returnedParts.slice(0, 1), {
      statusId: 'IS_CLOSED',
      more: { ...details, remarkForStatusChanged: '维修厂已取消询价' },
    }),
    create(returnedParts.slice(1), {
      statusId: 'RETURNED',
      more: {
        ...details,
        markedType: 'MODIFY_VIN',
        inquiryVinModifyRecord: { newInquiryId: sampleSentInquiries.quoted, remark: '车架号已更正，询价单已重新生成' },
      },
    }),
    create(returnedParts, {
      ...back,
      more: { ...back.more, qualityShowType: 'SINGLE_QUALITY', isAccident: true, isInsuranceDirect: true },
    }),
    create(returnedParts, { ...back, vin: sampleVins.short.slice(0, 9) }),
  ];
  // These take the numbers XD3009 to XD3520.
  const others = Array.from({ length: OTHERS }, (_, index) =>
    create(
      at(baskets, index).map((name) => part(name)),
      { statusId: at(statuses, index) },
    ),
  );
  // Made last, so it is the oldest and ends the list. Its parts are numbered XD3521-1 and so on,
  // although the inquiry itself is XD2001.
  const toBuy = create(
    [
      part('左前大灯总成', { quantity: 2 }),
      part('前刹车片', { quantity: 5 }),
      part('前保险杠（含雾灯框、牌照板、通风网，需喷漆 & 打孔）', { quantity: 3 }),
      part('机油滤清器'),
      part('右倒车镜总成'),
      part('水箱'),
    ],
    { inquiryId: sampleSentInquiries.toBuy, statusId: 'QUOTE' },
  );
  // Handing out create along with the list lets later inquiries go on with the same counter, from
  // XD3522.
  return { inquiries: [...samples, ...others, toBuy], create };
};

export const stateText = (statusId: InquiryStateId) => InquiryStateText[statusId];
