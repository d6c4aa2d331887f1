/** Whoever looks at the preview has no phone that the message could reach: its code is the end of the number. */
export const codeFor = (cellphone: string) => cellphone.slice(-6);

/** The codes that were sent to phones, each for one purpose. */
export const createVerifyCodes = () => {
  const sent = new Map<string, string>();
  return {
    send: (channelId: string, cellphone: string) => void sent.set(channelId, cellphone),
    isRight: (code: unknown, channelId: string, cellphone: string) =>
      sent.get(channelId) === cellphone && code === codeFor(cellphone),
  };
};
