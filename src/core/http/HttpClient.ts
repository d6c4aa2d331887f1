/*
 * Sends each request through a new `HttpRequest` and logs its path and answer; a failure passes
 * through unlogged here.
 */
import { Logger } from '#/core/host/Logger';
import { HttpRequest, type RequestRecord } from './HttpRequest';

export const HttpClient = {
  request: async <Body>(record: RequestRecord) => {
    const response = await new HttpRequest().request<Body>(record);
    Logger.group('请求接口');
    Logger.info('请求路径：', record.url);
    Logger.info('返回结果', response.data);
    Logger.groupEnd('请求接口');
    return response;
  },
};
