import { Http } from '#/core/http/Http';
import type { HttpFailure } from '#/core/http/HttpRequest';
import { type BusinessType, getOssConfig, type UploadPolicy } from './uploadPolicy';

/** A picture or video on the phone; without a media type its name tells it. */
export type LocalFile = { uri: string; type?: string | undefined };
type Batch = { isMoreImages: true; images: string[] };
type Uploaded = { key: string; address: string };

/** Pictures are large and a garage's network slow: the limit of ordinary requests would cut them off. */
const PATIENCE = 120_000;
const WATERMARK = '?x-oss-process=style/shuiyin';
const namedByKey: BusinessType[] = ['inquiry', 'certification'];

/** Purposes whose policy the store has refused: their next upload asks for a fresh one. */
const refused = new Set<BusinessType>();

const fileNameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);
const afterLastDot = (name: string) => name.slice(name.lastIndexOf('.') + 1);

/** A name that no other picture has, free of what would change its meaning in an address. */
const ownName = (picked: string) => {
  const unique = `${Date.now().toString(36)}${Math.random().toString(36).slice(2, 8)}`;
  const name = picked.replace(/[^\w.-]+/g, '_');
  const dot = name.lastIndexOf('.');
  return dot < 0 ? `${name}-${unique}` : `${name.slice(0, dot)}-${unique}${name.slice(dot)}`;
};

export const newFormData = (path: string, policy: UploadPolicy, type?: string) => {
  const picked = fileNameOf(path);
  const name = ownName(picked);
  const key = `${policy.dir}${name}`;
  const formData = new FormData();
  formData.append('key', key);
  formData.append('policy', policy.policy);
  formData.append('OSSAccessKeyId', policy.accessKeyId);
  formData.append('success_action_status', '200');
  formData.append('signature', policy.signature);
  // The phone's own form takes a file by its address.
  formData.append('file', { uri: path, type: type || `image/${afterLastDot(picked)}`, name } as unknown as Blob);
  return { formData, key };
};

const policyFor = async (businessType: BusinessType) => {
  const isRefused = refused.has(businessType);
  const { data } = await getOssConfig(businessType, isRefused);
  if (!data) throw new Error(`No upload policy for ${businessType}`);
  // Only a fresh policy lifts the mark: a stored one may have been refused while it was being read.
  if (isRefused) refused.delete(businessType);
  return data;
};

const post = async (businessType: BusinessType, policy: UploadPolicy, file: LocalFile): Promise<Uploaded> => {
  const { formData, key } = newFormData(file.uri, policy, file.type);
  try {
    await Http.post(policy.url, formData, {
      'Content-Type': 'multipart/form-data',
      timeout: PATIENCE,
      isAnonymous: true,
    });
  } catch (failure) {
    if ((failure as HttpFailure).response) refused.add(businessType);
    throw failure;
  }
  return { key, address: `${policy.url}/${key}` };
};

const upload = async (businessType: BusinessType, file: LocalFile) =>
  post(businessType, await policyFor(businessType), file);

const resultOf = (businessType: BusinessType, { key, address }: Uploaded) =>
  namedByKey.includes(businessType) ? key : address;

const uploadBatch = async (businessType: BusinessType, paths: string[]) => {
  const policy = await policyFor(businessType);
  const uploaded = await Promise.all(paths.map((uri) => post(businessType, policy, { uri })));
  return uploaded.map((picture) => resultOf(businessType, picture));
};

/** Gives what the platform knows a picture by: its key in the store for some purposes, else its address. */
export function uploadImage(businessType: BusinessType, file: LocalFile, hasWatermark?: boolean): Promise<string>;
export function uploadImage(businessType: BusinessType, batch: Batch): Promise<string[]>;
export async function uploadImage(businessType: BusinessType, picked: LocalFile | Batch, hasWatermark = false) {
  if ('isMoreImages' in picked) return uploadBatch(businessType, picked.images);
  const uploaded = await upload(businessType, picked);
  return hasWatermark ? `${uploaded.address}${WATERMARK}` : resultOf(businessType, uploaded);
}

/** Gives the picture's address, whatever it is for. */
export const uploadSupplementImage = async (businessType: BusinessType, file: LocalFile) =>
  (await upload(businessType, file)).address;
