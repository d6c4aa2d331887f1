import { isEqual } from 'es-toolkit/predicate/isEqual';
import type { PictureType } from '#/core/constants/enumerations';
import {
  NoteType,
  type SupplementNeed,
  type SupplementPageInfo,
  type SupplementResource,
} from '#/features/inquiries/supplementRecords';

/** A picture, a description or a new name as it stands on the page; its key stays the same while it is uploaded. */
export type Entry = SupplementResource & { key: string };
type PictureKind = Exclude<keyof typeof PictureType, 'ALL'>;
export type PictureEntry = Entry & { resourceName: PictureKind; resourceValue: string };

/** A part with what its garage says of it. */
export type EnteredNeed = SupplementNeed & {
  resourceList: Entry[];
  /** The name that it was given here. */
  updateDemandName: string;
  /** It says something else than the platform knows, which no longer takes the place of its entries. */
  isChanged: boolean;
};

type Lists = 'needSupplementList' | 'otherSupplementList';
export type EnteredPage = Omit<SupplementPageInfo, Lists> & Record<Lists, EnteredNeed[]>;

export const MAX_PICTURES = 9;

export const isPicture = (entry: Entry): entry is PictureEntry =>
  entry.resourceName === 'OLD_PART_PICTURE' || entry.resourceName === 'PART_NUM_PICTURE';
const isDescription = ({ resourceName }: SupplementResource) => resourceName === 'PART_NUM_DESCRIPTION';
export const isNewName = ({ resourceName }: SupplementResource) => resourceName === 'DEFINITE_NEED_DESCRIPTION';

export const picturesIn = ({ resourceList }: EnteredNeed) => resourceList.filter(isPicture);
export const descriptionIn = ({ resourceList }: EnteredNeed) => resourceList.find(isDescription)?.resourceValue ?? '';
export const nameOf = ({ updateDemandName, demandName }: EnteredNeed) => updateDemandName || demandName;

/** What was said of a part last, to go on from. The platform is told the part's name where it did not ask itself. */
const knownEntries = ({ id, demandName, supplementResourceList: [latest] }: SupplementNeed, isAsked: boolean) => {
  if (!latest) return [];
  const name = isAsked ? {} : { needName: demandName };
  const entries = (
    resourceName: SupplementResource['resourceName'],
    values: string[],
    named: { needName?: string } = name,
  ) => values.map((resourceValue) => ({ sourceId: id, resourceName, resourceValue, status: 'success', ...named }));
  return [
    ...(latest.noteType === NoteType.inquiry
      ? entries('OLD_PART_PICTURE', latest.attachedPictureUrls)
      : entries('OLD_PART_PICTURE', latest.userNeedImgUrls, { needName: demandName })),
    ...entries('OLD_PART_PICTURE', latest.oldPictureUrls),
    ...entries('PART_NUM_PICTURE', latest.partNumPictureUrls),
    ...entries('PART_NUM_DESCRIPTION', latest.describe ? [latest.describe] : []),
  ].map((entry, index): Entry => ({ ...entry, key: `${index} ${entry.resourceValue}` }));
};

/** Of an ordered part only the name can still be changed. */
export const isNameAlone = ({ resolveResult }: SupplementNeed) => resolveResult?.hasOrder === true;

const saidIn = (entries: Entry[]) =>
  entries
    .filter((entry) => isNewName(entry) || entry.resourceValue?.trim())
    .map(({ resourceName, resourceValue }) => [resourceName, resourceValue]);
const isNews = (entries: Entry[], need: SupplementNeed) => !isEqual(saidIn(entries), saidIn(knownEntries(need, true)));

/** The page as the platform knows it, with all that the user has entered since on the page on show. */
export const searchSupplementListResource = (sent: SupplementPageInfo, current?: EnteredPage): EnteredPage => {
  const changed = new Map(
    [...(current?.needSupplementList ?? []), ...(current?.otherSupplementList ?? [])]
      .filter(({ isChanged }) => isChanged)
      .map((need) => [need.id, need]),
  );
  const entered = (need: SupplementNeed, isAsked: boolean): EnteredNeed => {
    const known = knownEntries(need, isAsked);
    const { resourceList: kept = known, updateDemandName = '' } = changed.get(need.id) ?? {};
    const resourceList = isNameAlone(need) ? [...known, ...kept.filter(isNewName)] : kept;
    return { ...need, resourceList, updateDemandName, isChanged: isNews(resourceList, need) };
  };
  return {
    ...sent,
    needSupplementList: sent.needSupplementList.map((need) => entered(need, true)),
    otherSupplementList: sent.otherSupplementList
      .filter(({ isSupplierAdd }) => !isSupplierAdd)
      .map((need) => entered(need, false)),
  };
};

/** What the user does to a part. */
export type Change = (need: EnteredNeed) => Pick<EnteredNeed, 'resourceList'> & Partial<EnteredNeed>;

export const changeNeed = (page: EnteredPage, needId: string, change: Change): EnteredPage => {
  const changed = (needs: EnteredNeed[]) =>
    needs.map((need) => {
      if (need.id !== needId) return need;
      const after = { ...need, ...change(need) };
      return { ...after, isChanged: isNews(after.resourceList, need) };
    });
  return {
    ...page,
    needSupplementList: changed(page.needSupplementList),
    otherSupplementList: changed(page.otherSupplementList),
  };
};

let newest = 0;

export const addPictures = (resourceName: PictureKind, uris: string[]): Change => {
  const added = uris.map((resourceValue) => {
    newest += 1;
    return { resourceName, resourceValue, status: 'uploading', key: `new ${newest}` };
  });
  return (need) => ({
    resourceList: [
      ...need.resourceList,
      ...added
        .slice(0, Math.max(0, MAX_PICTURES - picturesIn(need).length))
        .map((entry) => ({ ...entry, sourceId: need.id })),
    ],
  });
};

export const finishUpload =
  (key: string, resourceValue: string): Change =>
  ({ resourceList }) => ({
    resourceList: resourceList.map((entry) =>
      entry.key === key ? { ...entry, resourceValue, status: 'success' } : entry,
    ),
  });

export const removePicture =
  (key: string): Change =>
  ({ resourceList }) => ({ resourceList: resourceList.filter((entry) => entry.key !== key) });

export const describe =
  (resourceValue: string): Change =>
  ({ id: sourceId, demandName: needName, resourceList }) => {
    const description: Entry = {
      sourceId,
      resourceName: 'PART_NUM_DESCRIPTION',
      resourceValue,
      status: 'success',
      needName,
      key: 'description',
    };
    return {
      resourceList: resourceList.some(isDescription)
        ? resourceList.map((entry) => (isDescription(entry) ? { ...entry, resourceValue } : entry))
        : [...resourceList, description],
    };
  };

/** A blank name, like the part's own, takes the new one away. */
export const changeDemandName =
  (name: string): Change =>
  ({ id: sourceId, demandName, resourceList }) => {
    const isNew = name.trim() !== '' && name !== demandName;
    const others = resourceList.filter((entry) => !isNewName(entry));
    const entry: Entry = {
      sourceId,
      status: 'success',
      resourceName: 'DEFINITE_NEED_DESCRIPTION',
      needName: name,
      key: 'name',
    };
    return { updateDemandName: isNew ? name : '', resourceList: isNew ? [...others, entry] : others };
  };
