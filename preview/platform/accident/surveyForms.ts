/*
 * Answers the forms of an insurer's surveyor: reading and submitting the survey of a car,
 * correcting a report, and saving or sending the other party's car. It works on the list of
 * reports that its caller owns, so what a form changes shows up in the caller's lists at once. A
 * saved car lives in two places under one id, as a draft report for the list and as the form's
 * content in `drafts`; sending it removes both and adds a completed report under a new id.
 */
import type { RepairLog, SurveyorCaseDetail } from '#/features/accident/survey/reportRecords';
import type { SurveySubmission } from '#/features/accident/survey/survey-form/submission';
import type { SurveyRepairInfo, ThirdCarDraft } from '#/features/accident/survey/surveyRecords';
import type { ThirdCarBody } from '#/features/accident/survey/third-car/thirdCarBody';
import { sampleBrands } from '../identification/sampleCars';
import { ok, type Routes, refused } from '../routing';
import type { Sent } from '../Sent';
import { recommendedFor } from './garages';

export type Report = Sent<SurveyorCaseDetail>;

/**
 * The caller keeps reading `reports` and `onSite` itself, so the array must be changed in place
 * and not swapped for a new one.
 */
type Case = {
  reports: Report[];
  createReport: (id: string, more: Partial<Report>) => Report;
  /** The work orders whose surveyor was there. */
  onSite: Set<string>;
};

/**
 * Reports store flags as 1 or 0 while the forms send booleans; reading a survey back compares with
 * 1.
 */
const asNumber = (flag: unknown) => (flag ? 1 : 0);

/**
 * Two ways to begin: one of four cities, with an optional part such as 上海城区 after it, or a
 * province followed by a city. Either must be followed by a county, matched as short as possible.
 */
const wholeAreas =
  /^(?:((?:北京|上海|天津|重庆)市)(..城区)?|(.+?(?:省|自治区))(.+?(?:市|自治州|地区|盟)))(.+?(?:区|县|市|旗|街道|镇))/;

/** The area that a whole address begins with. Four cities are provinces too, and may stand there once. */
const areaOf = (address: string) => {
  // The defaults fill in from left to right. 北京市朝阳区 sets only `both` and `county`, so province and
  // city both become 北京市. 广东省广州市白云区 leaves `both` undefined and fills the rest by itself. If
  // nothing matches, all three names are null.
  const [, both, centre = both, province = both, city = centre, county] = wholeAreas.exec(address) ?? [];
  return { provinceGeoName: province ?? null, cityGeoName: city ?? null, countyGeoName: county ?? null };
};

/**
 * The part of a submission that decides about the repair. The survey and the other party's car
 * both carry it, so one function can log either.
 */
type Choice = {
  isNoRepair?: unknown;
  launchReason?: unknown;
  garageInfo?: { garageName?: string; garageLevel?: unknown; firstRecommended?: boolean; launchReason?: unknown };
  externalGarage?: { garageName: string; remark: string };
};

/** What became of the car, for the log of its report. */
const repairLogOf = ({ isNoRepair, launchReason, garageInfo, externalGarage }: Choice): Sent<RepairLog> => {
  const common = { createdDate: new Date().toISOString(), operateName: '周伟民' };
  // No repair wins over any garage that was sent along; the reason then becomes the content of the
  // log.
  if (isNoRepair) {
    return {
      ...common,
      logType: 'NO_REPAIR',
      logContent: String(launchReason ?? ''),
      garageName: null,
      labels: null,
      remark: null,
    };
  }
  // An external garage goes before a chosen one for the text, name and labels. The remark takes
  // the first that is not empty, hence `||` and not `??`, and an empty result becomes null.
  return {
    ...common,
    logType: 'ASSIGN_GARAGE',
    logContent: externalGarage ? '移交外部维修厂' : '推修至维修厂',
    garageName: externalGarage?.garageName ?? garageInfo?.garageName ?? null,
    labels: externalGarage
      ? [{ labelType: 'EXTERNAL_GARAGE', labelValue: '1' }]
      : [
          { labelType: 'IS_FIRST_RECOMMEND', labelValue: garageInfo?.firstRecommended ? '1' : '0' },
          ...(garageInfo?.garageLevel
            ? [{ labelType: 'GARAGE_LEVEL', labelValue: String(garageInfo.garageLevel) }]
            : []),
        ],
    remark: String(externalGarage?.remark || garageInfo?.launchReason || launchReason || '') || null,
  };
};

/**
 * Turns the survey part of a form into what a report stores. The remark is passed separately
 * because the two forms keep it under different names, `remark` and `description`.
 */
const surveyed = (
  sent: Pick<
    SurveySubmission,
    'accidentType' | 'bigAccident' | 'airbagDeployment' | 'normalDriving' | 'liabilityRatio'
  >,
  remark: string,
) => ({
  accidentType: sent.accidentType,
  bigAccident: asNumber(sent.bigAccident),
  airbagDeployment: asNumber(sent.airbagDeployment),
  normalDriving: asNumber(sent.normalDriving),
  liabilityRatio: sent.liabilityRatio,
  remark,
});

/** What surveyors fill in: the survey of a car, the other party's cars, and what a report says wrongly. */
export const surveyFormRoutes = ({ reports, createReport, onSite }: Case): Routes => {
  // Leaves drafts out, so the survey of an unsent car can be neither read nor submitted. Ids are
  // compared as text, since they may arrive as numbers.
  const find = (id: unknown) => reports.find((report) => !report.isDraft && String(report.id) === String(id));
  const findDraft = (id: unknown) => reports.find((report) => report.isDraft && String(report.id) === String(id));
  // What the form had in it when it was saved, by draft id. The sample's id is that of the draft
  // in the caller's sample reports, so opening that row finds its content.
  const drafts = new Map<string, Sent<ThirdCarDraft>>([
    ['88002', { contactName: '黄先生', carNumber: '粤A9D3K7', phoneNumber: '13822200011', accidentType: 'BOTH' }],
  ]);
  // Ids start at 89001, above those of the sample reports, which end at 88122.
  let newest = 89_000;
  const newId = () => {
    newest += 1;
    return String(newest);
  };
  /** How a work order shows the other party's car. */
  const rowOf = (car: Partial<ThirdCarBody>): Partial<Report> => ({
    caseId: car.caseId || null,
    brandLogo: car.carInfo?.carBrandLogo ?? null,
    model: car.carInfo?.saleModelName ?? car.carInfo?.carBrandName ?? null,
    distance: null,
    accidentCase: {
      caseMain: 0,
      createdDate: new Date().toISOString(),
      carNumber: car.carNumber || null,
      vin: car.carInfo?.vin ?? null,
      remark: car.reason || null,
      insuranceCode: 'PICC',
      reporterName: null,
      reporterPhoneNumber: null,
    },
    caseVehicle: {
      carBrandCode: car.carInfo?.carBrandCode ?? null,
      carBrandName: car.carInfo?.carBrandName ?? null,
      carOwnerName: car.contactName || null,
      carOwnerPhoneNo: car.phoneNumber || null,
    },
    caseAddress: (car.address as Report['caseAddress']) ?? null,
  });
  // Removes the row and the content together, so neither is left without the other. An id that is
  // unknown or undefined matches nothing and changes nothing.
  const dropDraft = (id: unknown) => {
    const draft = findDraft(id);
    if (draft) reports.splice(reports.indexOf(draft), 1);
    drafts.delete(String(id));
  };

  return {
    'GET /accident/survey_repair_info': ({ query: { id } }) => {
      const report = find(id);
      if (!report) return refused(404, '工单不存在');
      const { liabilityDetail, accidentCase, caseVehicle, caseAddress } = report;
      // A report without a survey has a null `liabilityDetail`, which gives false for the flags
      // and an empty accident type. Being on site is not part of the report and comes from the
      // shared set.
      return ok({
        surveyInfo: {
          surveyorStatus: report.surveyorStatus ?? null,
          onSiteSurvey: onSite.has(String(id)),
          accidentType: liabilityDetail?.accidentType ?? '',
          liabilityRatio: liabilityDetail?.liabilityRatio ?? null,
          bigAccident: liabilityDetail?.bigAccident === 1,
          airbagDeployment: liabilityDetail?.airbagDeployment === 1,
          normalDriving: liabilityDetail?.normalDriving === 1,
          remark: liabilityDetail?.remark ?? null,
          resources: report.resources ?? null,
        },
        garageInfo: recommendedFor(caseVehicle?.carBrandCode) ?? null,
        caseId: report.caseId ?? null,
        caseListId: report.caseListId ?? null,
        createdDate: report.createdDate ?? null,
        brandCode: caseVehicle?.carBrandCode ?? null,
        brandName: caseVehicle?.carBrandName ?? null,
        brandLogo: report.brandLogo ?? null,
        model: report.model ?? null,
        carNumber: accidentCase?.carNumber ?? null,
        carOwnerName: caseVehicle?.carOwnerName ?? null,
        carOwnerPhoneNo: caseVehicle?.carOwnerPhoneNo ?? null,
        countyGeoName: caseAddress?.countyGeoName ?? null,
        address: caseAddress?.addressDetail ?? null,
        latitude: caseAddress?.latitude ?? null,
        longitude: caseAddress?.longitude ?? null,
      } satisfies Sent<SurveyRepairInfo>);
    },
    'POST /accident/submit_survey_info': ({ body }) => {
      const sent = body as SurveySubmission;
      const report = find(sent.surveyorId);
      // A survey can be submitted once; after that the form is told to refresh, in a normal
      // response with `success` false.
      if (!report || report.surveyorStatus === 'COMPLETE') return ok({ success: false, message: '工单已提交，请刷新' });
      // Changes the report itself, so the caller's lists move it to the completed ones. The new
      // log goes in front of the older ones, such as a garage's refusal.
      Object.assign(report, {
        surveyorStatus: 'COMPLETE',
        liabilityDetail: surveyed(sent, sent.remark),
        resources: sent.resources,
        repairLogs: [repairLogOf(sent as Choice), ...(report.repairLogs ?? [])],
      });
      return ok({ success: true, message: '' });
    },
    'POST /accident/survey_edit_case': ({ body }) => {
      // Looks through drafts as well, and by `caseListId`, not by id.
      const report = reports.find(({ caseListId }) => caseListId === body.caseListId);
      if (!report) return refused(404, '案件不存在');
      const address = String(body.addressDetail);
      // The old accident and address fields are spread first so that those the form does not send
      // survive. The village is cleared because `areaOf` does not work it out from the new
      // address.
      Object.assign(report, {
        brandLogo: body.carBrandLogo || null,
        model: body.saleModelName || body.carBrandName,
        accidentCase: { ...report.accidentCase, vin: body.vin || null, remark: body.remark },
        caseVehicle: {
          carBrandCode: body.carBrandCode,
          carBrandName: body.carBrandName,
          carOwnerName: body.userName,
          carOwnerPhoneNo: body.userPhoneNumber,
        },
        caseAddress: { ...report.caseAddress, ...areaOf(address), villageGeoName: null, addressDetail: address },
      });
      return ok();
    },
    'GET /vehicle/get_three_car_draft/:id': ({ params: { id = '' } }) => {
      const draftContent = drafts.get(id);
      return draftContent ? ok({ draftContent }) : refused(404, '草稿已提交或删除');
    },
    'POST /vehicle/save_three_car': ({ body }) => {
      const car = body as ThirdCarBody;
      // The first save gets a new id, and a later save of the same car keeps its own.
      const id = car.threeId === undefined ? newId() : String(car.threeId);
      // The old draft must go before the new one is added, or the car would stand in the list
      // twice.
      dropDraft(id);
      drafts.set(id, car as Sent<ThirdCarDraft>);
      // `createReport` makes a report that is no draft, so the flag is set after it.
      reports.unshift({ ...createReport(id, rowOf(car)), isDraft: true });
      return ok(true);
    },
    'POST /vehicle/create_three_car': ({ body }) => {
      const car = body as ThirdCarBody;
      // A car that was never saved has no `threeId`, and then there is nothing to drop.
      dropDraft(car.threeId);
      // Gets a new id even if it was a draft, and counts as surveyed from the start, so it appears
      // among the completed orders.
      reports.unshift(
        createReport(newId(), {
          ...rowOf(car),
          surveyorStatus: 'COMPLETE',
          liabilityDetail: surveyed(car, car.description),
          resources: car.resourceList,
          repairLogs: [repairLogOf(car as Choice)],
        }),
      );
      return ok(true);
    },
    'GET /vehicle/get_maincase_info': ({ query: { caseId } }) => {
      // Cars of the other party share the case id but have `caseMain` 0; without this test one of
      // them could answer for the main car.
      const main = reports.find((report) => report.caseId === caseId && report.accidentCase?.caseMain === 1);
      if (!main) return ok({ success: false, message: '案件号不存在，请核对后重新输入' });
      return ok({
        success: true,
        message: '',
        address: main.caseAddress,
        bigAccident: main.liabilityDetail?.bigAccident === 1,
        description: main.liabilityDetail?.remark ?? null,
        resourceList: main.resources ?? null,
      });
    },
    'GET /accident/surveyor/car_brand_list': ({ query: { keyword = '' } }) =>
      ok(
        Object.entries(sampleBrands)
          .filter(([, { name }]) => name.includes(keyword))
          .map(([brandId, { name }]) => ({ brandId, brandName: name })),
      ),
    'GET /public/config/select_option': () =>
      ok({
        optionConfigList: ['客户指定维修厂', '距离过远', '4S店保修期内', '其他'].map((optionName, index) => ({
          optionValue: `R${index + 1}`,
          optionName,
          sortNo: index + 1,
        })),
      }),
  };
};
