import { Toast } from '#/core/host/Toast';

/** What stands on the page is no longer what the buyer has seen or asked for. */
export const sayChanged = () => Toast.info('订单有变动，请确认后再提交');
