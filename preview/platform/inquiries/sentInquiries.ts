/*
 * Answers the requests about sent inquiries from one list in memory, which the handlers change in
 * place. Stored inquiries are turned into a list row, a supplement need or a detail on the way
 * out, each with its own field names. Reading the needs also changes state: it brings in the parts
 * held back in later and sets the news. Supplements are checked as a whole before any of them is
 * kept.
 */
import { ErrorCode } from '#/core/http/ErrorCode';
import type { InquiryListQuery } from '#/features/inquiries/inquiryRecords';
import type { SubmittedSupplement } from '#/features/inquiries/supplementRecords';
import { brandLogo, sampleBrands } from '../identification/sampleCars';
import { dayOf } from '../repairs';
import { type Call, ok, type Routes, refused } from '../routing';
import {
  type AskedPart,
  type createSentInquiries,
  note,
  type SentInquiry,
  sampleQualities,
  stateText,
} from './sampleSentInquiries';

/**
 * Index is the place on the page, since rows are cut out before they are mapped: the second,
 * fourth and so on get their time as text. When no part asks for anything, the count is null
 * instead of 0.
 */
const toListItem = ({ parts, qualities, later, news, more, channelId, ...inquiry }: SentInquiry, index: number) => ({
  ...inquiry,
  userNeed: parts.map(({ name, quantity }) => `${name}x${quantity}`).join('，'),
  // The platform sends times as numbers and as texts.
  createdStamp: index % 2 ? String(Math.round(inquiry.createdStamp)) : Math.round(inquiry.createdStamp),
  complementGraphNumber: parts.filter(({ asks }) => asks).length || null,
});

/** Whether an inquiry is among those that a request asks for; an empty field asks for nothing. */
const isWanted = (inquiry: SentInquiry, wanted: InquiryListQuery) => {
  // The start day and the end day both belong to the range.
  const day = dayOf(inquiry.createdStamp);
  // Both sides are in upper case, so "d3001" finds XD3001. An empty search is part of any number
  // and lets every inquiry through.
  const search = wanted.searchContext.toUpperCase();
  const isIn = (ids: string[], id: string | null) => ids.length === 0 || ids.includes(id ?? '');
  return (
    isIn(wanted.statusIds, inquiry.statusId) &&
    isIn(wanted.createdBys, inquiry.createdBy) &&
    isIn(wanted.carBrandIds, inquiry.carBrandId) &&
    isIn(wanted.channelIds, inquiry.channelId) &&
    (!wanted.startDate || day >= wanted.startDate) &&
    (!wanted.endDate || day <= wanted.endDate) &&
    [inquiry.inquiryId, inquiry.vin].some((value) => value?.toUpperCase().includes(search))
  );
};

const stateOf = ({ asks, isBeingDecoded, results }: AskedPart) => {
  // The order decides: a part with open questions shows these even if it is being decoded or has
  // results.
  if (asks) return '待补充';
  if (isBeingDecoded) return '译码中';
  return results ? '已译码' : '待译码';
};

/**
 * The statusId goes by the results alone, while statusName follows stateOf. The text 'NULL' stands
 * both for a part without questions and for one whose name alone is unclear; requireTypes tells
 * them apart.
 */
const toSupplementNeed = (part: AskedPart) => ({
  id: part.id,
  demandName: part.name,
  requireType: part.asks?.requireType ?? 'NULL',
  requireTypes: part.asks?.isNameUnclear ? ['DEFINITE_NEED_DESCRIPTION'] : [],
  supplementResourceList: part.notes,
  hasReceice: part.isBeingDecoded ?? false,
  statusId: part.results ? 'DECODED' : 'UNDECODED',
  statusName: stateOf(part),
  resolveResult: {
    remark: part.decoderRemark ?? null,
    hasOrder: part.isOrdered ?? false,
    dataResources: part.decoderPictures?.map((objectInfo) => ({ objectInfo })) ?? null,
  },
  isSupplierAdd: part.isSupplierAdd ?? false,
});

/**
 * A result gets an oeId such as XD3002-1-0 unless it brings its own; outOfStocks and quoteResults
 * are set after the spread and always win.
 */
const toDetailNeed = (part: AskedPart) => ({
  needId: part.id,
  needsName: part.name,
  quantity: part.quantity,
  statusDesc: stateOf(part),
  remark: '',
  images: null,
  isSupplierAdd: part.isSupplierAdd ?? false,
  supplementResourceList: part.notes,
  oeResults: part.results?.map((result, index) => ({
    oeId: `${part.id}-${index}`,
    ...result,
    outOfStocks: [],
    quoteResults: [{ price: 1 }],
  })),
});

/**
 * More is spread last, so a sample can replace any field of the detail.
 */
const toDetail = ({ parts, qualities, later, news, more, ...inquiry }: SentInquiry) => ({
  ...inquiry,
  carBrandName: sampleBrands[inquiry.carBrandId ?? '']?.name ?? null,
  statusDesc: stateText(inquiry.statusId),
  qualitiesType: qualities,
  needs: parts.map(toDetailNeed),
  ...more,
});

/** Keeps what a garage adds about its parts, and asks no more about those. */
const supplement = ({ parts }: SentInquiry, { resourcesSupplementList }: SubmittedSupplement) => {
  for (const part of parts) {
    const sent = resourcesSupplementList.filter(({ sourceId }) => sourceId === part.id);
    // Parts that the request doesn't mention keep their questions.
    if (sent.length === 0) continue;
    const valuesOf = (kind: string) =>
      sent.filter(({ resourceName }) => resourceName === kind).map(({ resourceValue }) => resourceValue ?? '');
    const renamed = sent.find(({ resourceName }) => resourceName === 'DEFINITE_NEED_DESCRIPTION')?.needName;
    // Only a missing name keeps the old one. This has to happen before the note is made, which
    // records the new name.
    part.name = renamed ?? part.name;
    // One resource of any kind settles all questions of the part, which moves it to the other list
    // at the next reading.
    part.asks = undefined;
    // Put in front, as notes run from new to old. Several descriptions are joined without a
    // separator; none gives an empty text.
    part.notes.unshift(
      note(valuesOf('PART_NUM_DESCRIPTION').join(''), {
        needName: part.name,
        oldPictureUrls: valuesOf('OLD_PART_PICTURE'),
        partNumPictureUrls: valuesOf('PART_NUM_PICTURE'),
      }),
    );
  }
};

/**
 * Two or three qualities leave room for more, four don't.
 */
const MOST_QUALITIES = 4;

/** Inquiries that the garage has sent, from the host's pages. */
export const sentInquiryRoutes = ({ inquiries, create }: ReturnType<typeof createSentInquiries>): Routes => {
  // The id comes from the path, else from the query, else from the body, so that one wrapper
  // serves all these routes.
  const withInquiry = (answer: (inquiry: SentInquiry, call: Call) => unknown) => (call: Call) => {
    const id = call.params.id ?? call.query.inquiryId ?? call.body.inquiryId;
    const inquiry = inquiries.find(({ inquiryId }) => inquiryId === id);
    return inquiry ? answer(inquiry, call) : refused(ErrorCode.NOT_EXIST_INQUIRY_ID, '询价单不存在');
  };
  // The answer is built before the later parts are moved over, so they are missing from this
  // reading and present in the next.
  const readNeeds = withInquiry((inquiry) => {
    const { parts, createdBy, ...shown } = inquiry;
    const answer = ok({
      inquiryId: shown.inquiryId,
      carBrandName: shown.carModelName,
      brandLogo: brandLogo(shown.carBrandId ?? ''),
      vin: shown.vin,
      createdBy,
      createdName: shown.createdName,
      createdStamp: shown.createdStamp,
      statusId: shown.statusId,
      needSupplementList: parts.filter(({ asks }) => asks).map(toSupplementNeed),
      otherSupplementList: parts.filter(({ asks }) => !asks).map(toSupplementNeed),
    });
    // For XD3001 the first reading shows three open parts and leaves news at 1; the second shows
    // four and sets news back to 0, as nothing is held back any more.
    inquiry.parts.push(...inquiry.later);
    inquiry.news = inquiry.later.length;
    inquiry.later = [];
    return answer;
  });
  // Both refusals are successful responses with isSuccess false, and nothing has been stored when
  // they are given.
  const addNotes = withInquiry((inquiry, { body }) => {
    const sent = body as SubmittedSupplement;
    const saidOf = ({ id }: AskedPart) =>
      sent.resourcesSupplementList.filter(({ sourceId }) => sourceId === id).map(({ resourceName }) => resourceName);
    // An ordered part can still be called otherwise.
    const ordered = inquiry.parts.find(
      (part) => part.isOrdered && saidOf(part).some((kind) => kind !== 'DEFINITE_NEED_DESCRIPTION'),
    );
    if (ordered) {
      return ok({ isSuccess: false, errorType: 'order', errorMessage: `${ordered.name}已下单，无法再补充信息` });
    }
    // Here even a new name is refused, unlike for an ordered part.
    const decoded = inquiry.parts.find((part) => part.isBeingDecoded && saidOf(part).length > 0);
    if (decoded) {
      const errorMessage = `${decoded.name}正在译码中，请联系译码客服修改`;
      return ok({ isSuccess: false, errorType: 'decoding', errorMessage });
    }
    supplement(inquiry, sent);
    return ok({ isSuccess: true });
  });

  return {
    'POST /inquiries/list_new': ({ query, body }) => {
      // Pages count from 1: page 2 of size 20 holds the rows with index 20 to 39, and 521 matches
      // make 27 pages.
      const [page, size] = [Number(query.page), Number(query.size)];
      const wanted = inquiries.filter((inquiry) => isWanted(inquiry, body as InquiryListQuery));
      const rows = wanted.slice((page - 1) * size, page * size).map(toListItem);
      return ok({ data: rows, total_page: Math.ceil(wanted.length / size) });
    },
    'POST /inquiries/status': ({ body }) =>
      ok(
        (body as unknown as { inquiryId: string }[]).flatMap(({ inquiryId }) => {
          // Unknown ids are left out of the answer instead of failing the request.
          const { statusId } = inquiries.find((inquiry) => inquiry.inquiryId === inquiryId) ?? {};
          return statusId ? [{ inquiryId, inquiryStatus: statusId }] : [];
        }),
      ),
    'GET /inquiries/:id/detailV2': withInquiry((inquiry) => ok(toDetail(inquiry))),
    'GET /maindata/bomb_pic': ({ query: { partsNum = '' } }) =>
      ok(Object.fromEntries(partsNum.split(',').map((number) => [number, [{ pictureId: `EPC-${number}` }]]))),

    'GET /inquiries/append_by_inquiryId/:id/is_allow': withInquiry(({ qualities }) =>
      ok(
        qualities.length < MOST_QUALITIES
          ? { isAllowAppend: true, message: null }
          : { isAllowAppend: false, message: '该询价单追加品质次数已达上限，请发布新询价' },
      ),
    ),
    'POST /inquiries/append/qualities': withInquiry((inquiry, { body }) => {
      // Ids become names here, in the order of sampleQualities; an id that isn't listed there adds
      // nothing.
      const added = sampleQualities.filter(({ qualityId }) => (body.qualities as string[]).includes(qualityId));
      inquiry.qualities = [...inquiry.qualities, ...added.map(({ qualityName }) => qualityName)];
      return ok();
    }),

    'GET /inquiries/supplement_page_info': readNeeds,
    'GET /simple_inquiry/resources': readNeeds,
    'POST /inquiries/resources_supplement': addNotes,
    'POST /simple_inquiry/resources_supplement': addNotes,
    'GET /recent_affairs/quote': withInquiry(({ news }) => ok({ partsCount: news })),

    // How the host's own form sends an inquiry; the app has no such request.
    'POST /host/inquiries': ({ body }) => {
      // Everything besides the needs overrides what create would choose. The time is set last,
      // since the counter alone would date a new inquiry about ten years back.
      const { needs, ...asked } = body as { needs: { needsName: string; quantity?: number }[] };
      const parts = needs.map(({ needsName, quantity = 1 }) => ({ id: '', name: needsName, quantity, notes: [] }));
      const inquiry = create(parts, { ...asked, createdStamp: Date.now() });
      // In front, because the list is served in the order of the array, the newest first.
      inquiries.unshift(inquiry);
      return ok({ inquiryId: inquiry.inquiryId });
    },
  };
};
