import { useEffect, useEffectEvent, useState } from 'react';
import { uploadSupplementImage } from '#/services/pictureUpload';

type Options = {
  source: string;
  purpose: string;
  /** Whether the picture is still to be uploaded when it first shows. */
  isDue: boolean;
  onUploaded: (address: string) => void;
};

/** Uploads one picture as soon as it shows. A picture that is gone by then is not reported. */
export const usePictureUpload = ({ source, purpose, isDue, onUploaded }: Options) => {
  const [activity, setActivity] = useState<'' | 'uploading' | 'success' | 'fail'>('');
  const [address, setAddress] = useState('');

  const upload = async () => {
    if (!source) return;
    setActivity('uploading');
    try {
      setAddress(await uploadSupplementImage(purpose, { uri: source }));
      setActivity('success');
    } catch {
      setActivity('fail');
    }
  };

  const begin = useEffectEvent(() => {
    if (isDue) upload();
  });
  useEffect(() => begin(), []);

  // Others may have been deleted meanwhile: the report goes to the place that the picture has now.
  const report = useEffectEvent(onUploaded);
  useEffect(() => {
    if (address) report(address);
  }, [address]);

  return { activity, address, upload };
};
