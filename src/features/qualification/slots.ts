import { EnvConfig } from '#/core/host/EnvConfig';
import type { CertificationPictures } from '#/services/agreementService';

export type SlotName = keyof CertificationPictures;

/** The pictures of a certification, as its pages show them. */
export const pictureSections: { title: string; slots: SlotName[] }[] = [
  { title: '门头照片', slots: ['shopFacade'] },
  { title: '工位照片', slots: ['workplace1', 'workplace2'] },
  { title: '营业执照', slots: ['businessLicenseCertificate'] },
];

const sampleOf = (name: SlotName) => `${EnvConfig.certificationSamples ?? ''}${name}`;

/** A good example of each picture. */
export const AgreementSampleUris: Record<SlotName, string> = {
  shopFacade: sampleOf('shopFacade'),
  workplace1: sampleOf('workplace1'),
  workplace2: sampleOf('workplace2'),
  businessLicenseCertificate: sampleOf('businessLicenseCertificate'),
};
