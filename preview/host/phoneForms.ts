import axios from 'axios';

type PhoneFile = { uri: string; name: string; type: string };
type Read = (uri: string) => Promise<Blob>;

const isPhoneFile = (value: unknown): value is PhoneFile =>
  typeof value === 'object' && value !== null && 'uri' in value;

/** A phone's form takes a file by its local address; here the file itself is put in before the form is sent. */
class PhoneForm extends FormData {
  private files = new Map<string, PhoneFile>();

  override append(name: string, value: string | Blob, fileName?: string) {
    if (isPhoneFile(value)) this.files.set(name, value);
    else if (value instanceof Blob) super.append(name, value, fileName);
    else super.append(name, value);
  }

  async load(read: Read) {
    for (const [field, { uri, name, type }] of this.files) this.set(field, new File([await read(uri)], name, { type }));
  }
}

export const playPhoneForms = (read: Read) => {
  globalThis.FormData = PhoneForm;
  axios.interceptors.request.use(
    async (config) => {
      await (config.data as PhoneForm).load(read);
      return config;
    },
    undefined,
    { runWhen: ({ data }) => data instanceof PhoneForm },
  );
};
