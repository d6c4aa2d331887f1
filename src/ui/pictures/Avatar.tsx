import { useState } from 'react';
import { Image } from 'react-native';
import { PersonalCenterImage } from '#/theme/pictures';

/** Somebody's portrait; the general one for whoever has none, or one that can't be loaded. */
export const Avatar = ({ uri, size }: { uri: string | undefined; size: number }) => {
  const [broken, setBroken] = useState<string>();
  return (
    <Image
      source={uri && uri !== broken ? { uri } : PersonalCenterImage.avatarImage}
      onError={() => setBroken(uri)}
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  );
};
