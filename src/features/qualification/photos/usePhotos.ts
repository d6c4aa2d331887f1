import { sum } from 'es-toolkit/math/sum';
import { useRef, useState } from 'react';
import { type PictureSource, pickPicture } from '#/core/device/pickPicture';
import { processImageUrl } from '#/core/format/pictureUrls';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { handleHttpError } from '#/core/http/handleHttpError';
import { useIsOpen } from '#/core/page/useIsOpen';
import type { SlotName } from '#/features/qualification/slots';
import { useDraft } from '#/features/qualification/useDraft';
import type { UploadStatus } from '#/features/qualification/ZuNewImagePickerCell';
import { type CertificationDraft, getBusinessLicenseInfo } from '#/services/agreementService';
import { type LocalFile, uploadImage } from '#/services/pictureUpload';

type Photo = {
  /** What the cell shows. */
  uri: string;
  /** What the platform knows the picture by; empty until it has it. */
  key: string;
  uploadStatus: UploadStatus;
};

const none: Photo = { uri: '', key: '', uploadStatus: 'success' };

/** What can be read from a licence; an empty record when that has failed. */
const readLicense = async (key: string): Promise<CertificationDraft | undefined> => {
  try {
    return (await getBusinessLicenseInfo(key)).businessLicenseInfo;
  } catch (failure) {
    Logger.warn('识别营业执照失败', failure);
    return {};
  }
};

type Sent = { key: string; read?: { companyInfo: CertificationDraft | undefined } };

const send = async (name: SlotName, file: LocalFile): Promise<Sent> => {
  const key = await uploadImage('certification', file);
  return name === 'businessLicenseCertificate' ? { key, read: { companyInfo: await readLicense(key) } } : { key };
};

const sayFailed = (failure: unknown) => handleHttpError(failure, () => Toast.info('上传图片失败'));

/**
 * The pictures of a certification, each uploaded as soon as it is picked, and the company as its licence names it. What comes
 * of a picture that has been deleted or replaced since counts no more.
 */
export const usePhotos = () => {
  // A garage that has never certified begins with nothing, and so does one whose draft can't be read.
  const { shown: draft = {} } = useDraft();
  const [picked, setPicked] = useState<Partial<Record<SlotName, Photo>>>({});
  const [read, setRead] = useState<Sent['read']>();
  const isOpen = useIsOpen();
  const turns = useRef<Partial<Record<SlotName, number>>>({});

  const photoOf = (name: SlotName): Photo =>
    picked[name] ?? { uri: processImageUrl(draft[name]), key: draft[name] ?? '', uploadStatus: 'success' };
  const change = (name: SlotName, photo: Photo) => setPicked((current) => ({ ...current, [name]: photo }));
  /** Gives whether the picture of this turn is still the one on show. */
  const nextTurn = (name: SlotName) => {
    const turn = (turns.current[name] ?? 0) + 1;
    turns.current[name] = turn;
    return () => turns.current[name] === turn;
  };

  const upload = (name: SlotName, file: LocalFile, isOnShow: () => boolean) => {
    const photo = { uri: file.uri, key: '' };
    change(name, { ...photo, uploadStatus: 'uploading' });
    send(name, file).then(
      ({ key, read: company }) => {
        if (!isOnShow()) return;
        if (company) setRead(company);
        change(name, { ...photo, key, uploadStatus: 'success' });
      },
      (failure) => {
        if (!isOnShow()) return;
        change(name, { ...photo, uploadStatus: 'fail' });
        if (isOpen()) sayFailed(failure);
      },
    );
  };

  return {
    photoOf,
    companyInfo: read ? read.companyInfo : draft,
    auditRemark: draft.authenticationAuditRemark ?? '',
    pick: (name: SlotName, source: PictureSource) => {
      const isOnShow = nextTurn(name);
      pickPicture(source).then((file) => {
        if (file && isOnShow()) upload(name, file, isOnShow);
      }, sayFailed);
    },
    /** Grows with each change of the pictures. */
    countTurns: () => sum(Object.values(turns.current)),
    remove: (name: SlotName) => {
      nextTurn(name);
      change(name, none);
    },
  };
};
