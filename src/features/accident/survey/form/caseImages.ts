import type { CaseMedia } from '#/features/accident/MediaThumbnails';
import type { CaseResource } from '#/features/accident/survey/reportRecords';

/** A picture or a video of a damage, on its way to the platform or there. */
export type CaseImage = CaseMedia & {
  id: string;
  status: 'uploading' | 'success' | 'fail';
};

let newest = 0;
export const newImageId = () => {
  newest += 1;
  return String(newest);
};

export const toImages = (resources: CaseResource[]): CaseImage[] =>
  resources.map(({ resourceName, resourceValue }) => ({
    id: newImageId(),
    type: resourceName,
    url: resourceValue,
    status: 'success',
  }));

/** What the platform is told of them. */
export const toResources = (images: CaseImage[]): CaseResource[] =>
  images.flatMap(({ type, url, status }) =>
    status === 'success' ? [{ resourceName: type === 'IMAGE' ? 'IMAGE' : 'VIDEO', resourceValue: url }] : [],
  );

/** Evidence is never left behind: why these can't be sent yet. */
export const uploadComplaints = (images: CaseImage[]): [holds: boolean, complaint: string][] => [
  [images.some(({ status }) => status === 'uploading'), '图片上传中，请稍候'],
  [images.some(({ status }) => status === 'fail'), '有图片上传失败，请重试或删除'],
];
