/*
 * Lets a user tick parts from a fixed list for the car described in the page's params, then sends
 * the selection one of two ways. Confirming turns each name into a NeededPart and opens
 * ConfirmParts, while asking passes the bare names to releaseInquiry. Both read the same picked
 * names, which stay in the order they were ticked.
 */
import { useState } from 'react';
import { buildRouteUri } from '#/core/navigation/routeUri';
import type { VinCarModel } from '#/features/identification/epcService';
import type { ConfirmPartsParams, NeededPart } from '#/features/identification/NeededPart';
import { getPartDetailV2 } from '#/features/identification/standardNameService';
import type { HostPage } from '../host/createHost';
import { phone } from '../host/phone';
import './hostForm.css';
import { orSay } from './orSay';
import { releaseInquiry } from './releaseInquiry';

/** What the app opens the page with; `inquiryId` when the parts are for an inquiry that exists. */
type Params = { vinCode?: string; name?: string; vinCarModel?: Partial<VinCarModel>; inquiryId?: string };

/**
 * Each name doubles as React key and selection value, so it must be unique. Its position decides
 * in toNeeded whether it is looked up, so inserting a name shifts that for those after it.
 */
const offered = [
  '前刹车片',
  '后刹车片',
  '前刹车盘',
  '机油滤清器',
  '空气滤清器',
  '空调滤清器',
  '火花塞',
  '左前大灯总成',
  '右后尾灯总成',
  '前保险杠',
  '左前叶子板',
  '发动机盖',
  '左倒车镜总成',
  '水箱',
  '电子扇总成',
  '天窗密封条',
];

/** Every other part is already recognised here; the app finds the rest by their names. */
const toNeeded = async (partsName: string, vin: string): Promise<NeededPart> => {
  // Index 0, 前刹车片, goes on as a bare name; index 1, 后刹车片, goes on to the lookup.
  if (offered.indexOf(partsName) % 2 === 0) return { partsName };
  // Only the first match counts. With no match oeCode is undefined, and the part still goes on by
  // its name.
  const { data } = await getPartDetailV2({ vin, standardName: partsName });
  return { partsName, oeCode: data?.[0]?.fastOeDetail?.oeCodeTrim, bombPics: [] };
};

/** The host's page where a user picks the parts of a car. */
export const PartsCirclePage = ({ page }: { page: HostPage }) => {
  const { vinCode = '', name = '', vinCarModel = {}, inquiryId } = page.params as Params;
  const [picked, setPicked] = useState<string[]>([]);
  const toggle = (part: string) =>
    setPicked(picked.includes(part) ? picked.filter((other) => other !== part) : [...picked, part]);

  const confirm = async () => {
    // The lookups run side by side, and Promise.all keeps the order of picked. One failed lookup
    // rejects them all, so a partial list never reaches ConfirmParts.
    const parts = await orSay(Promise.all(picked.map((part) => toNeeded(part, vinCode))));
    if (!parts) return;
    // Spreading an undefined or empty inquiryId adds no key at all, so the route carries one only
    // for an existing inquiry.
    const params: ConfirmPartsParams = {
      ...(inquiryId && { inquiryId }),
      vin: vinCode,
      carBrandId: vinCarModel.carBrandCode ?? '',
      carBrandName: vinCarModel.carBrandName ?? '',
      carModelId: vinCarModel.saleModelCode ?? '',
      carModelName: name,
      parts,
    };
    phone.open(buildRouteUri('ConfirmParts', params));
  };

  const ask = () =>
    releaseInquiry({
      carBrandId: vinCarModel.carBrandCode,
      carModelName: name,
      vin: vinCode,
      needs: picked.map((needsName) => ({ needsName })),
    });

  return (
    <div className="host-form">
      <header>
        {vinCarModel.brandLogo && <img src={vinCarModel.brandLogo} alt="" />}
        <div>
          <b>{name}</b>
          <span>{vinCode}</span>
        </div>
      </header>
      <ul>
        {offered.map((part) => (
          <li key={part}>
            <label>
              <input type="checkbox" checked={picked.includes(part)} onChange={() => toggle(part)} />
              {part}
            </label>
          </li>
        ))}
      </ul>
      <footer>
        {/* Parts for an inquiry that exists are only confirmed. */}
        {!inquiryId && (
          <button type="button" disabled={picked.length === 0} onClick={ask}>
            发布询价
          </button>
        )}
        <button type="button" disabled={picked.length === 0} onClick={confirm}>
          {picked.length ? `选好了(${picked.length})` : '请选择配件'}
        </button>
      </footer>
    </div>
  );
};
