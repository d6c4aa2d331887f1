/*
 * Shared constants: a pair of labels, a load-failure text and a number.
 */
import { keyMirror } from '#/core/constants/keyMirror';

export const UserLabel = keyMirror('LOSS_ADJUSTER', 'APPRAISER');
export const CONSTAN_DATA_ERROR = '数据加载失败，请重试~';
export const LONG_PRESS_TIME = 600;
