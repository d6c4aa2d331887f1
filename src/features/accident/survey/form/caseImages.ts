import type { CaseMedia } from '#/features/accident/MediaThumbnails';
import type { CaseResource } from '#/features/accident/survey/reportRecords';

/** A picture or a video of a damage, on its way to the platform or there. */
export type CaseImage = CaseMedia & {
  id: string;
  status: 'uploading' | 'success' | 'fail';
  /** It came with the case that the car was linked to, not from the surveyor. */
  isOfCase?: boolean;
};

let newest = 0;
export const newImageId = () => {
  newest += 1;
  return String(newest);
};

export const toImages = (resources: CaseResource[], isOfCase = false): CaseImage[] =>
  resources.map(({ resourceName, resourceValue }) => ({
    id: newImageId(),
    type: resourceName,
    url: resourceValue,
    status: 'success',
    isOfCase,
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

/** Puts the pictures of a newly linked case before the surveyor's own, in place of those of the last one. */
export const withCaseImages = (images: CaseImage[], resources: CaseResource[]) => {
  const linked = toImages(resources, true);
  const known = new Set(linked.map(({ url }) => url));
  return [...linked, ...images.filter(({ isOfCase, url }) => !isOfCase && !known.has(url))];
};
