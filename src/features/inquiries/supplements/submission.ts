import { groupBy } from 'es-toolkit/array/groupBy';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import type {
  SubmittedSupplement,
  SupplementPageInfo,
  SupplementRecord,
  SupplementResource,
} from '#/features/inquiries/supplementRecords';
import { type EnteredNeed, type EnteredPage, isNameAlone, isNewName } from './entries';

const allNeeds = ({ needSupplementList, otherSupplementList }: EnteredPage) => [
  ...needSupplementList,
  ...otherSupplementList,
];

/** What can still be said of a part: nothing while it is being decoded, and only its name once it is ordered. */
const sendable = (need: EnteredNeed) => {
  if (need.hasReceice) return [];
  return isNameAlone(need) ? need.resourceList.filter(isNewName) : need.resourceList;
};

/** Whether a picture has not arrived yet, or never will. */
export const isUploading = (page: EnteredPage) =>
  allNeeds(page)
    .flatMap(sendable)
    .some(({ status }) => status !== 'success');

/** Whether the decoding of a part has begun since the user changed it: what was entered there has to stay behind. */
export const hasLateChanges = (page: EnteredPage) =>
  allNeeds(page).some(({ hasReceice, isChanged }) => hasReceice && isChanged);

const hasAsked = ({ requireType, requireTypes, resourceList }: EnteredNeed) => {
  const has = (name: SupplementResource['resourceName']) =>
    resourceList.some(({ resourceName }) => resourceName === name);
  if (requireType === 'OLD_PART_PICTURE' || requireType === 'PART_NUM_PICTURE') return has(requireType);
  if (requireTypes.includes('DEFINITE_NEED_DESCRIPTION')) return resourceList.length > 0;
  return has('OLD_PART_PICTURE') && has('PART_NUM_PICTURE');
};

/** Whether every part that the decoders asked about has what they asked for. */
export const checkResourcePass = ({ needSupplementList }: EnteredPage) => needSupplementList.every(hasAsked);

/** Whether a record says the same already. */
export const isResourceSame = (record: SupplementRecord, resources: SupplementResource[]) => {
  const valuesOf = (name: SupplementResource['resourceName']) =>
    resources.filter(({ resourceName }) => resourceName === name).map(({ resourceValue = '' }) => resourceValue);
  const areSame = (values: string[], known: string[]) =>
    values.length === known.length && values.every((value) => known.includes(value));
  return (
    !resources.some(isNewName) &&
    valuesOf('PART_NUM_DESCRIPTION').every((text) => text === record.describe) &&
    areSame(valuesOf('PART_NUM_PICTURE'), record.partNumPictureUrls) &&
    areSame(valuesOf('OLD_PART_PICTURE'), record.oldPictureUrls)
  );
};

type Sent = SubmittedSupplement['resourcesSupplementList'];

/**
 * What there is to send: all that stands on a part of which something is new. What nobody asked for and the user has left
 * alone stays here: a colleague may have said more since.
 */
export const changedResources = ({ needSupplementList, otherSupplementList }: EnteredPage): Sent =>
  [...needSupplementList, ...otherSupplementList.filter(({ isChanged }) => isChanged)]
    .filter(({ supplementResourceList: [latest], resourceList }) => !latest || !isResourceSame(latest, resourceList))
    .flatMap(sendable)
    .filter((entry) => isNewName(entry) || entry.resourceValue?.trim())
    .map(({ key, ...resource }) => ({ ...resource, sourceType: 'DEMAND_ORIGINAL_ITEM' }));

/** What is still to be sent once `earlier` has arrived: a part goes again when something else is said of it now. */
export const resourcesSince = (resources: Sent, earlier: Sent) => {
  const saidOf = (list: Sent, id: string) => list.filter(({ sourceId }) => sourceId === id);
  return resources.filter(({ sourceId }) => !isEqual(saidOf(resources, sourceId), saidOf(earlier, sourceId)));
};

/** Whether the platform holds a supplement that was sent to it. */
export const isStored = (known: SupplementPageInfo, { resourcesSupplementList }: SubmittedSupplement) => {
  const needs = [...known.needSupplementList, ...known.otherSupplementList];
  return Object.entries(groupBy(resourcesSupplementList, ({ sourceId }) => sourceId)).every(([id, sent]) => {
    const latest = needs.find((need) => need.id === id)?.supplementResourceList[0];
    const name = sent.find(isNewName)?.needName;
    const description = sent.find(({ resourceName }) => resourceName === 'PART_NUM_DESCRIPTION')?.resourceValue ?? '';
    return (
      latest !== undefined &&
      latest.describe === description &&
      isResourceSame(
        latest,
        sent.filter((resource) => !isNewName(resource)),
      ) &&
      (!name || latest.needName === name)
    );
  });
};
