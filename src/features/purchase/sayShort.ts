import { Toast } from '#/core/host/Toast';

/** A warehouse has less than is wanted; how much is said when it is known. */
export const sayShort = (limit?: number) => Toast.info(limit ? `库存不足，最多可购${limit}件` : '库存不足');
