import { listOf, type Read, record, text } from '#/core/format/readers';
import { EnvConfig } from '#/core/host/EnvConfig';
import { NativeStorage } from '#/core/host/storage';
import { getECUserInfo } from '#/core/host/userInfo';
import { carTitle, type VinCarModel } from '#/features/identification/epcService';

/** A VIN that led to a car, as the host's store keeps it. */
const recentVin = record(
  {
    vinCode: text,
    logo: text,
    title: text,
    /** The text of its milliseconds, in whole seconds. */
    operationTime: text,
  },
  'vinCode',
);
export type RecentVinRecord = Read<typeof recentVin>;
const recentVins = listOf(recentVin);

const MOST = 10;

/** The stored list; a text that can't be read counts as none, so that the next VIN replaces it. */
export const parseRecentVins = (stored?: string | null): RecentVinRecord[] => {
  try {
    return recentVins(JSON.parse(stored || '[]')) ?? [];
  } catch {
    return [];
  }
};

/** The list with this car at its head. */
export const withRecentCar = (recent: RecentVinRecord[], car: VinCarModel, now = Date.now()): RecentVinRecord[] => {
  const record = {
    logo: car.brandLogo,
    title: carTitle(car),
    vinCode: car.vinCode ?? '',
    operationTime: `${Math.floor(now / 1000)}000`,
  };
  return [record, ...recent.filter(({ vinCode }) => vinCode !== record.vinCode)].slice(0, MOST);
};

const storageKey = async () => {
  const user = await getECUserInfo();
  if (!user) throw new Error('No user to keep recent VINs for');
  return [user.userId, EnvConfig.env, 'Epc_Entry_Local_Data'].join('_');
};

export const readRecentVins = async () => parseRecentVins(await NativeStorage.getItem(await storageKey()));

export const saveOrUpdateLocalData = async (car: VinCarModel) => {
  const key = await storageKey();
  const recent = parseRecentVins(await NativeStorage.getItem(key));
  await NativeStorage.setItem(key, JSON.stringify(withRecentCar(recent, car)));
};
