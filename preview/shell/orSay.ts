import { phone } from '../host/phone';

/** An answer for a page of the host. A request that failed is told to the user and gives nothing: the page stays. */
export const orSay = async <Answer>(answer: Promise<Answer>) => {
  try {
    return await answer;
  } catch {
    phone.modules.ECToast?.info('网络不可用，请检查网络设置', 2);
    return undefined;
  }
};
