import { descriptionIn, type EnteredNeed, picturesIn } from './entries';

/** What the decoders still miss of a part that they asked about. */
export const getImageTipText = (need: EnteredNeed) => {
  const uploaded = picturesIn(need).filter(({ status }) => status === 'success');
  const hasOldPart = uploaded.some(({ resourceName }) => resourceName === 'OLD_PART_PICTURE');
  const hasPartNumber = uploaded.some(({ resourceName }) => resourceName === 'PART_NUM_PICTURE');
  const wantsText = need.requireTypes.includes('DEFINITE_NEED_DESCRIPTION');
  if (wantsText && need.requireType !== 'OLD_PART_PICTURE' && need.requireType !== 'PART_NUM_PICTURE') {
    return uploaded.length > 0 || descriptionIn(need) ? '' : '请补充配件信息';
  }
  const missing = [
    need.requireType !== 'PART_NUM_PICTURE' && !hasOldPart && '旧件图',
    need.requireType !== 'OLD_PART_PICTURE' && !hasPartNumber && '零件号图',
  ].filter(Boolean);
  return missing.length > 0 ? `请补充${missing.join('、')}` : '';
};
