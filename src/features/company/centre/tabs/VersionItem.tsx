import { useEffect, useState } from 'react';
import { PERSONAL_CENTER } from '#/core/constants/texts';
import { NativeUtil } from '#/core/host/NativeUtil';
import { reportBug } from '#/core/host/reportBug';
import { ActionItem } from './ActionItem';

/** Which version of the app this is, in the host's words. */
export const VersionItem = () => {
  const [version, setVersion] = useState('');
  useEffect(() => {
    NativeUtil.getAppAllVersions().then(setVersion, reportBug);
  }, []);
  return <ActionItem title={PERSONAL_CENTER.versionInfo} subTitle={version} hideArrowImg hideBottomLine />;
};
