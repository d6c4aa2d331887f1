import { useState } from 'react';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import type { HostPage } from '../host/createHost';
import './hostForm.css';
import { type NewInquiry, releaseInquiry } from './releaseInquiry';

type Stored = { inquiryDetails?: Partial<NewInquiry> };

const readStored = (): Stored => JSON.parse(localStorage.getItem(StorageKeyName.QV_INQUIRY_REINQUIRY) ?? '{}');

/** The host's form for a new inquiry. It begins with the one that the app has stored for it. */
export const ReleaseInquiryPage = (_page: { page: HostPage }) => {
  const [{ inquiryDetails = {} }] = useState(readStored);
  const { carBrandId, carModelName, vin, licensePlate, needs = [] } = inquiryDetails;
  const release = () => releaseInquiry({ carBrandId, carModelName, vin, licensePlate, needs });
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
