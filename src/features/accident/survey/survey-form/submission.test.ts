import type { CaseImage } from '#/features/accident/survey/form/caseImages';
import { surveyOf } from '#/features/accident/survey/form/surveyInfo';
import { garageInfo } from '#/features/accident/survey/garages/garageService';
import type { PushRepair } from '#/features/accident/survey/repair/pushRepair';
import { sampleExternalGarage } from '#preview/testing/sampleExternalGarage';
import { complaintOf, submissionOf } from './submission';

const picture = (status: CaseImage['status']): CaseImage => ({ id: status, type: 'IMAGE', url: '/a.jpg', status });
const survey = {
  ...surveyOf({ accidentType: 'BOTH', liabilityRatio: '35.5', remark: '追尾' }),
  images: [picture('success')],
};
const sentFirst = { garageId: 'G1', garageName: '顺达', firstRecommended: 'Y', distance: null };
const sentOther = { garageId: 'G2', garageName: '老陈', extra: 7 };
const [first, other] = [sentFirst, sentOther].map(garageInfo);
const pushed: PushRepair = { selected: true, repaierInfo: first };

test.each<[complaint: string | undefined, changed: Partial<typeof survey>, repair: PushRepair]>([
  ['请选择事故类型', { accidentType: '', liabilityRatio: '', remark: '', images: [] }, {}],
  ['请输入责任系数', { liabilityRatio: 0, remark: '', images: [] }, {}],
  ['请输入现场描述', { remark: '', images: [] }, {}],
  ['图片上传中，请稍候', { images: [picture('fail'), picture('uploading')] }, {}],
  ['有图片上传失败，请重试或删除', { images: [picture('success'), picture('fail')] }, {}],
  ['请上传至少一张图片', { images: [] }, {}],
  ['请选择维修厂或者不推修', {}, {}],
  ['请选择维修厂或者不推修', {}, { ...pushed, selected: false }],
  ['请输入不推修原因', {}, { ...pushed, noRepair: true }],
  ['请输入指定维修厂原因', {}, { selected: true, repaierInfo: other }],
  [undefined, {}, pushed],
  [undefined, {}, { selected: true, repaierInfo: other, reason: '就近' }],
  // A case that has gone to its garage needs no other choice.
  [undefined, {}, { selected: false, repaierInfo: garageInfo({ ...sentOther, changeable: false }) }],
])('a survey is stopped by "%s", first things first', (complaint, changed, repair) => {
  expect(complaintOf({ ...survey, ...changed }, repair)).toBe(complaint);
});

test.each<[name: string, repair: PushRepair, sent: object]>([
  ['the first garage', pushed, { garageId: 'G1', garageInfo: { ...sentFirst, launchReason: '' } }],
  [
    'another garage',
    { selected: true, repaierInfo: other, reason: '就近' },
    { garageId: 'G2', garageInfo: { ...sentOther, launchReason: '就近' } },
  ],
  ['no garage', { ...pushed, noRepair: true, reason: '外地车' }, { isNoRepair: true, launchReason: '外地车' }],
  [
    'a garage outside',
    { selected: true, externalRepaierInfo: sampleExternalGarage },
    {
      externalGarage: {
        garageName: '小李快修',
        province: '广东省',
        city: '广州市',
        county: '白云区',
        village: '白云区',
        addressDetail: '大源路 1 号',
        garageContactor: '小李',
        garagePhone: '139',
        resonType: '距离过远',
        remark: '车主朋友',
      },
    },
  ],
])('a survey pushes its car to %s', (_name, repair, sent) => {
  const info = { surveyInfo: { resources: [], surveyorStatus: 'CHECKIN' }, caseId: 'RDAA1', caseListId: 'L1' };
  expect(JSON.parse(JSON.stringify(submissionOf({ id: '88001', info, survey, repair })))).toEqual({
    surveyorId: '88001',
    surveyorStatus: 'CHECKIN',
    caseId: 'RDAA1',
    caseListId: 'L1',
    accidentType: 'BOTH',
    liabilityRatio: '35.5',
    bigAccident: false,
    airbagDeployment: false,
    normalDriving: false,
    remark: '追尾',
    resources: [{ resourceName: 'IMAGE', resourceValue: '/a.jpg' }],
    ...sent,
  });
});
