import { NativeUtil } from '#/core/host/NativeUtil';
import { ScanType, VinScanner } from '#/core/host/VinScanner';

const isCameraAllowed = () => new Promise<boolean>((resolve) => NativeUtil.checkCameraAuthor(resolve));

/** The VIN that the camera reads; absent when the user doesn't allow it, cancels it, or nothing is found. */
export const scanVin = async () => {
  if (!(await isCameraAllowed())) return undefined;
  try {
    const { vinCode } = await VinScanner.startScanVinCode(ScanType.SCAN_TYPE_DEFAULT);
    return vinCode || undefined;
  } catch {
    return undefined;
  }
};
