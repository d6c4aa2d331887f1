import type { ComponentType, Ref } from 'react';
import type { HostProperties } from '#/core/navigation/initialParams';
import type { NavigationProp } from '#/core/navigation/NavigationProp';

/** A screen as the host's pages use it. */
export type Screen = ComponentType<HostProperties & { navigation: NavigationProp; ref?: Ref<unknown> }> & {
  /** The title of its page, where the host draws the bar. */
  navigationOptions?: (page: { navigation: NavigationProp }) => string | undefined;
};
