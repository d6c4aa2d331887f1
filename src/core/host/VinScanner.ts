import { hostModule, type ScannedVin } from './modules';

/** What the scanner looks for; each number also leads back to its name. */
export const ScanType = {
  SCAN_TYPE_DEFAULT: 0,
  SCAN_TYPE_VIN: 1,
  SCAN_TYPE_QR: 2,
  0: 'SCAN_TYPE_DEFAULT',
  1: 'SCAN_TYPE_VIN',
  2: 'SCAN_TYPE_QR',
} as const;

/** The camera's VIN scanner. A scan that finds nothing fails, as one that is cancelled does. */
export const VinScanner = {
  startScanVinCode: async (type: 0 | 1 | 2): Promise<ScannedVin> => {
    const scanned = await hostModule('ECVinScanModule').startScanVinCode(type);
    if (!scanned) throw scanned;
    return scanned;
  },
  startScanAlbum: async () => hostModule('ECVinScanModule').startScanAlbum(),
};
