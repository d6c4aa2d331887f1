import { hostModule } from '#/core/host/modules';

/** Puts a text on the system's clipboard. It is there when the clipboard can be read again. */
export const copyText = async (text: string) => {
  try {
    const clipboard = hostModule('Clipboard');
    clipboard.setString(text);
    await clipboard.getString();
    return true;
  } catch {
    return false;
  }
};
