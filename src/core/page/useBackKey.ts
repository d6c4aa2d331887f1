import { useEffect, useEffectEvent } from 'react';
import { BackPressManager } from '#/core/host/BackPressManager';
import { isNamedBy } from './openPages';
import { usePage } from './PageContext';

/**
 * Takes the Android back key while this component's page is the one on top.
 * The handler says true when it has dealt with the key; else the host closes the page.
 */
export const useBackKey = (handler: () => boolean | undefined) => {
  const page = usePage();
  const press = useEffectEvent((moduleName?: string) => page && isNamedBy(page, moduleName) && handler());
  useEffect(() => {
    const subscription = BackPressManager.addEventListener('hardwareBackPress', ({ moduleName }) => press(moduleName));
    return () => subscription.remove();
  }, []);
};
