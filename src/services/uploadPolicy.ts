import { EnvConfig } from '#/core/host/EnvConfig';
import { JsonStorage } from '#/core/host/storage';
import { getECUserInfo } from '#/core/host/userInfo';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';

/** What a picture is uploaded for; each purpose has a signed policy and a folder of its own. */
export type BusinessType = 'inquiry' | 'certification' | 'case' | (string & {});

export type UploadPolicy = {
  /** The object store's address: where the form goes, and before the key of every picture. */
  url: string;
  dir: string;
  policy: string;
  signature: string;
  accessKeyId: string;
};

export type OssUploadConfig = ApiResponse<UploadPolicy>;

/** Whom a policy was signed for. */
type Owner = { userLoginId: string | undefined; env: string | undefined };
type Cached = OssUploadConfig & Owner & { expiredAt: number };

const LIFETIME = 30 * 60 * 1000;

const currentOwner = async (): Promise<Owner> => ({
  userLoginId: (await getECUserInfo())?.userLoginId,
  env: EnvConfig.env,
});

const isFresh = (stored: unknown, { userLoginId, env }: Owner): stored is Cached => {
  const entry = (stored ?? {}) as Partial<Cached>;
  if (!entry.data || !entry.expiredAt || Date.now() >= entry.expiredAt) return false;
  return entry.userLoginId === userLoginId && entry.env === env;
};

/** The signed policy for one purpose: the stored one while it is fresh, unless a new one is asked for. */
export const getOssConfig = async (businessType: BusinessType, refresh = false): Promise<OssUploadConfig> => {
  const key = `@velkecapp:ossConfig.${businessType}`;
  const owner = await currentOwner();
  const stored = refresh ? undefined : await JsonStorage.getItem(key);
  if (isFresh(stored, owner)) return stored;
  const answer = await Http.get<OssUploadConfig>(url`/oss/config/${businessType}`);
  if (answer.data) await JsonStorage.setItem(key, { ...answer, ...owner, expiredAt: Date.now() + LIFETIME });
  return answer;
};
