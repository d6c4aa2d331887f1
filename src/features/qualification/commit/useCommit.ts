/*
 * Carries the profile of the second step from the route params to its submission. profileOf turns
 * the params into a complete profile once, an effect then adds the contact and the customer
 * manager, and the page edits the fields through `change`. Submitting hands the current profile to
 * the sender and, on success, leads to the success page.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSubmit } from '#/core/async/useSubmit';
import { asSent, or, paramsOf, type Read, record, text } from '#/core/format/readers';
import { Logger } from '#/core/host/Logger';
import { Toast } from '#/core/host/Toast';
import { handleSubmitError } from '#/core/http/handleHttpError';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { useOverlay } from '#/core/page/useOverlay';
import type { CertificateProfile } from '#/services/agreementService';
import { useAppDispatch } from '#/store/AppStore';
import { getECUserInfo } from '#/store/userActions';
import { getCompanyById } from './certificationCompanyService';
import { createProfileSender } from './sendProfile';

const orEmpty = or(text, '');
const companyFields = {
  companyName: orEmpty,
  businessLicenseName: orEmpty,
  businessAddress: orEmpty,
  legalPerson: orEmpty,
  regCode: orEmpty,
};
export type CompanyField = keyof typeof companyFields;

const readParams = paramsOf({
  certificationInfo: record({
    shopFacade: orEmpty,
    workplace1: orEmpty,
    workplace2: orEmpty,
    businessLicenseCertificate: orEmpty,
    companyInfo: asSent,
  }),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    QualificationCommit: Read<typeof readParams>;
  }
}
const readCompany = paramsOf(companyFields);

/**
 * Stands in when certificationInfo is missing, so that the picture keys are empty strings and not
 * undefined.
 */
const noPictures = { shopFacade: '', workplace1: '', workplace2: '', businessLicenseCertificate: '' };

const profileOf = (params: unknown): CertificateProfile => {
  const { shopFacade, workplace1, workplace2, businessLicenseCertificate, companyInfo } = {
    companyInfo: undefined,
    ...(readParams(params).certificationInfo ?? noPictures),
  };
  // The first reader passes companyInfo on as sent; its fields are read only here, where a missing
  // one becomes ''.
  const { companyName, businessLicenseName, businessAddress, legalPerson, regCode } = readCompany(companyInfo);
  return {
    businessLicenseCertificate,
    shopFacade,
    workplace1,
    workplace2,
    companyName,
    businessLicenseName,
    businessAddress,
    legalPerson,
    regCode,
    contactPerson: '',
    contactNumber: '',
  };
};

/** A certification as it will be submitted: what the first step has brought, who asks for it, and who looks after them. */
export const useCommit = (navigation: NavigationProp) => {
  const [profile, setProfile] = useState(() => profileOf(navigation.state.params));
  // Merges into the latest state, so a late answer in fillIn leaves the other fields as they were
  // edited meanwhile.
  const change = (changed: Partial<CertificateProfile>) => setProfile((current) => ({ ...current, ...changed }));
  const dispatch = useAppDispatch();
  const overlay = useOverlay();
  const arrive = useArrival();
  // useState calls createProfileSender once and keeps the sender; a new one at each render would
  // lose what it knows of an earlier submission.
  const [file] = useState(createProfileSender);

  const fillIn = async () => {
    const { userName = '', contactNumber = '', garageCompanyId } = await dispatch(getECUserInfo());
    change({ contactPerson: userName, contactNumber });
    if (!garageCompanyId) return;
    overlay.show();
    // A failed look-up is logged and becomes undefined, so the overlay is still hidden and the
    // manager merely stays unset.
    const company = await getCompanyById(garageCompanyId).catch((failure) => {
      Logger.warn('获取客户经理失败', failure);
      return undefined;
    });
    overlay.hide();
    const { customerManagerName, customerManagerId = '' } = company ?? {};
    // Somebody chosen meanwhile stays.
    if (customerManagerName) {
      // `current` is spread last, so its own manager wins. profileOf must therefore leave these
      // two keys out: even an empty string there would override the manager found.
      setProfile((current) => ({ customerManager: customerManagerName, customerManagerId, ...current }));
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: filled in once as the page opens
  useEffect(() => {
    // Looks at the params and not at `profile`, where missing company info has already become
    // empty strings.
    if (!readParams(navigation.state.params).certificationInfo?.companyInfo) {
      Toast.info('未能识别营业执照图片，请重新上传');
    }
    fillIn();
  }, []);

  const { submit } = useSubmit(
    async () => {
      const { success, word } = await file(profile);
      if (success !== true) {
        Toast.info('提交审核失败');
        return false;
      }
      Keyboard.dismiss();
      const isSeen = await arrive(ExtraRouteNames.ApplySuccess, {
        title: '资质认证',
        fromScreen: 'QualificationCommit',
      });
      // A `word` is shown even if the success page was seen; the plain message is only for when it
      // was not.
      if (word) Toast.info(word, 3);
      else if (!isSeen) Toast.info('提交成功 等待审核');
      return true;
    },
    { onFailure: (failure) => handleSubmitError(failure, () => Toast.info('系统繁忙,请稍后再试')) },
  );

  const { companyName, businessLicenseName, businessAddress, legalPerson, regCode } = profile;
  const { contactPerson, contactNumber } = profile;
  // Pictures and manager are not checked here. With the other six filled and regCode '',
  // every(Boolean) gives false and so does isComplete.
  const needed = [
    companyName,
    businessLicenseName,
    businessAddress,
    legalPerson,
    regCode,
    contactPerson,
    contactNumber,
  ];
  return { profile, change, isComplete: needed.every(Boolean), submit };
};
