import type { ExternalGarage } from '#/features/accident/survey/garages/external/externalGarage';

/** A garage outside the platform, as a surveyor enters it. */
export const sampleExternalGarage: ExternalGarage = {
  garageName: '小李快修',
  province: '广东省',
  city: '广州市',
  district: '白云区',
  detailAddress: '大源路 1 号',
  contactPerson: '小李',
  contactPhone: '139',
  reason: '距离过远',
  description: '车主朋友',
};
