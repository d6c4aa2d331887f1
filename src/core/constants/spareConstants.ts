import { keyMirror } from './keyMirror';

// Constants that are agreed on and that nothing reads yet: each moves to its live neighbour with its first reader.

export const UserLabel = keyMirror('LOSS_ADJUSTER', 'APPRAISER');
export const CONSTAN_DATA_ERROR = '数据加载失败，请重试~';
export const LONG_PRESS_TIME = 600;
