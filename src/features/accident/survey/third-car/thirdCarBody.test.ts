import type { CaseImage } from '#/features/accident/survey/form/caseImages';
import { type ThirdCarDraft, thirdCarDraft } from '#/features/accident/survey/surveyRecords';
import { sampleExternalGarage } from '#preview/testing/sampleExternalGarage';
import { isSameCar } from './sendThirdCar';
import { complaintOf, complaintOfDraft, fromDraft, newThirdCar, type ThirdCar, thirdCarBodyOf } from './thirdCarBody';

/** A garage or a place, with what the platform said of it. */
const known = <Value extends object>(sent: Value) => ({ ...sent, sent });

const uploading: CaseImage = { id: '1', type: 'VIDEO', url: '/a.mp4', status: 'uploading' };
const blank = newThirdCar();
const complete: ThirdCar = {
  vehicle: {
    ...blank.vehicle,
    plateNumber: '粤A12345',
    contactName: '黄先生',
    contactPhone: '138',
    caseId: 'RDAA1',
    carInfo: { vin: 'LSVAB2183E2104526', carBrandCode: 'VW', carBrandName: '大众' },
    location: known({ addressDetail: '石湖路', latitude: 23.1, longitude: '113.2' }),
    accidentReason: '追尾',
  },
  survey: { ...blank.survey, liabilityRatio: '30', remark: '后杠破损' },
  repair: { selected: true, repaierInfo: known({ garageId: 'G1', firstRecommended: true }) },
};

type Changes = { vehicle?: object; survey?: object; repair?: object };
const changed = ({ vehicle, survey, repair }: Changes): ThirdCar => ({
  vehicle: { ...complete.vehicle, ...vehicle },
  survey: { ...complete.survey, ...survey },
  repair: repair ?? complete.repair,
});

test.each<[complaint: string | undefined, changes: Changes]>([
  ['请输入车牌号', { vehicle: blank.vehicle, survey: blank.survey, repair: {} }],
  ['请输入联系人', { vehicle: { ...blank.vehicle, plateNumber: '粤A12345' } }],
  ['请输入手机号', { vehicle: { contactPhone: '', carInfo: {} } }],
  ['请输入车型或扫描VIN码', { vehicle: { carInfo: { vin: 'LSVAB2183E2104526' }, accidentReason: '' } }],
  ['请输入出险原因', { vehicle: { accidentReason: '', caseId: '' } }],
  ['请输入报案号', { vehicle: { caseId: '' }, survey: { liabilityRatio: '' } }],
  ['请输入责任系数', { survey: { liabilityRatio: '', accidentType: '' } }],
  ['请选择事故类型', { survey: { accidentType: '', remark: '' } }],
  ['请输入现场描述', { survey: { remark: '', images: [uploading] } }],
  ['图片上传中，请稍候', { survey: { images: [uploading] }, repair: {} }],
  ['请选择维修厂或者不推修', { repair: {} }],
  ['请输入不推修原因', { repair: { noRepair: true } }],
  ['请输入指定维修厂原因', { repair: { selected: true, repaierInfo: { garageId: 'G2' } } }],
  // Its reason can't be given: the field is hidden.
  [undefined, { repair: { selected: true, repaierInfo: { garageId: 'G2', changeable: false } } }],
  [undefined, {}],
])('the other party\'s car is stopped by "%s", first things first', (complaint, changes) => {
  expect(complaintOf(changed(changes))).toBe(complaint);
});

test('a car without a linked case has an empty place', () => {
  expect(thirdCarBodyOf(undefined, blank).address).toEqual({});
});

test('a draft needs something to be told by, and all its pictures', () => {
  const complaint = '请至少填写联系人、关联案件或车牌号中的一项';
  expect(complaintOfDraft(blank)).toBe(complaint);
  expect(complaintOfDraft({ ...blank, vehicle: { ...blank.vehicle, caseId: 'RDAA1' } })).toBeUndefined();
  expect(complaintOfDraft(changed({ survey: { images: [uploading] } }))).toBe('图片上传中，请稍候');
});

test.each<[name: string, changes: Changes, sent: object]>([
  ['the first garage', {}, { garageId: 'G1', isExternalGarage: false }],
  [
    'another garage',
    { repair: { selected: true, repaierInfo: known({ garageId: 'G2', firstRecommended: false }), reason: '就近' } },
    { garageId: 'G2', launchReason: '就近' },
  ],
  [
    'a garage outside',
    { repair: { selected: true, externalRepaierInfo: sampleExternalGarage } },
    { isExternalGarage: true, externalGarage: expect.objectContaining({ villageGeoName: '白云区' }) },
  ],
  ['no garage', { repair: { selected: false, noRepair: true, reason: '外地车' } }, { isNoRepair: true }],
])("the other party's car with %s comes back from its draft as it was", (_name, changes, sent) => {
  const car = changed(changes);
  const body = JSON.parse(JSON.stringify(thirdCarBodyOf('89001', car)));
  expect(body).toEqual(expect.objectContaining({ threeId: '89001', ...sent }));
  expect(JSON.parse(JSON.stringify(fromDraft(thirdCarDraft(body) ?? {})))).toEqual(JSON.parse(JSON.stringify(car)));
});

test.each<[name: string, named: Partial<ThirdCarDraft>]>([
  ['by its number', { garageId: 'G1' }],
  ['by an empty number', { garageId: '', garageInfo: known({}) }],
  ['as one outside', { isExternalGarage: true }],
])('a draft that names a garage %s and brings none is stopped for it', (_name, named) => {
  const { garageId: _, garageInfo: __, ...body } = thirdCarBodyOf('89001', complete);
  const draft = fromDraft({ ...(body as ThirdCarDraft), isExternalGarage: false, ...named });
  expect(complaintOf(draft)).toBe('请选择维修厂或者不推修');
});

test.each<[isSame: boolean, ratio: string, kept: object]>([
  [true, '30.50', { carNumber: '粤A·12345', liabilityRatio: 30.5, bigAccident: undefined }],
  [true, '0', { liabilityRatio: 0 }],
  [false, '30', { contactName: '黄小姐' }],
])('a car is known by what it says, in whatever form the platform keeps it (%s, %s)', (isSame, ratio, kept) => {
  const sent = thirdCarBodyOf(undefined, changed({ survey: { liabilityRatio: ratio } }));
  expect(isSameCar({ ...sent, ...kept }, sent)).toBe(isSame);
});
