import { useState } from 'react';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { buildRouteUri } from '#/core/navigation/routeUri';
import type { HostPage } from '../host/createHost';
import { phone } from '../host/phone';
import './hostForm.css';

type Stored = {
  inquiryDetails?: {
    carBrandId?: string;
    carModelName?: string;
    vin?: string;
    licensePlate?: string;
    needs?: { needsName: string; quantity?: number }[];
  };
};

const readStored = (): Stored => JSON.parse(localStorage.getItem(StorageKeyName.QV_INQUIRY_REINQUIRY) ?? '{}');

/** The host's form for a new inquiry. It begins with the one that the app has stored for it. */
export const ReleaseInquiryPage = (_page: { page: HostPage }) => {
  const [{ inquiryDetails = {} }] = useState(readStored);
  const { carBrandId, carModelName, vin, licensePlate, needs = [] } = inquiryDetails;
  const release = async () => {
    const inquiry = { carBrandId, carModelName, vin, licensePlate, needs };
    await fetch('/platform/host/inquiries', { method: 'POST', body: JSON.stringify(inquiry) });
    phone.open(buildRouteUri('mainPage/Tabs2', { tabIndex: 1 }, 'native'));
    phone.emit('updateInquiryTabScreen');
  };
  return (
    <div className="host-form">
      <header>
        <div>
          <b>{carModelName}</b>
          <span>{vin}</span>
        </div>
      </header>
      <ul>
        {needs.map(({ needsName, quantity }) => (
          <li key={needsName}>{`${needsName} × ${quantity}`}</li>
        ))}
      </ul>
      <footer>
        <button type="button" onClick={release}>
          发布询价
        </button>
      </footer>
    </div>
  );
};
