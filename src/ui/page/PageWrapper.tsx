import type { ReactNode } from 'react';
import { standIns } from '#/ui/states/standIns';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { AndroidStatusBar } from './AndroidStatusBar';
import { SafeAreaContainer } from './SafeAreaContainer';
import { ZuNavigation, type ZuNavigationProps } from './ZuNavigation';

const states = { loading: standIns.loading, error: standIns.offline, empty: {} } as const;

type Props = {
  title?: string;
  navigation: ZuNavigationProps['navigation'];
  /** Laid over the title and the navigation above. */
  navigationProps?: Partial<ZuNavigationProps>;
  isLoading?: boolean;
  isError?: boolean;
  isEmpty?: boolean;
  /** The text of whichever state shows. */
  emptyDesc?: string;
  refresh?: () => void;
  children?: ReactNode;
};

/** A plain page: its title bar, and below it the content or the state that stands in for it. */
export const PageWrapper = ({
  title,
  navigation,
  navigationProps,
  isLoading = false,
  isError = false,
  isEmpty = false,
  emptyDesc,
  refresh,
  children,
}: Props) => {
  const state = (isLoading && 'loading') || (isError && 'error') || (isEmpty && 'empty');
  return (
    <SafeAreaContainer>
      <AndroidStatusBar />
      <ZuNavigation navigation={navigation} navigationTitle={title} {...navigationProps} />
      {state ? (
        <ZuEmptyV2
          key={state}
          {...states[state]}
          {...(emptyDesc !== undefined && { title: emptyDesc })}
          onPress={refresh}
        />
      ) : (
        children
      )}
    </SafeAreaContainer>
  );
};
