import { ZuModal } from './ZuModal';

/** For content that is dear to draw. The compiler redraws every modal only when a property changes, so they are one. */
export const ZuMemoModal = ZuModal;
