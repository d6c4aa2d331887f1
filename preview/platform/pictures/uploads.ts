import { ok, type Routes, refused } from '../routing';

const MAX_STORED = 300;

/**
 * The object store beside the platform. It knows signed forms, but no users and no sessions:
 * every picture has a name of its own, so one store serves all.
 */
const store = new Map<string, Blob>();

const keep = (key: string, file: Blob) => {
  store.set(key, file);
  const [oldest] = store.keys();
  if (store.size > MAX_STORED && oldest) store.delete(oldest);
};

export const uploads: Routes = {
  'GET /oss/config/:businessType': ({ params: { businessType }, base }) =>
    ok({
      url: `${base}/pictures`,
      dir: `${businessType}/`,
      policy: 'preview-policy',
      signature: 'preview-signature',
      accessKeyId: 'preview',
    }),
  'POST /pictures': ({ body: { key, file } }) => {
    if (file instanceof Blob) keep(String(key), file);
  },
  'GET /pictures/:dir/:name': ({ params: { dir, name } }) =>
    store.get(`${dir}/${name}`) ?? refused(404, '没有这张图片'),
};
