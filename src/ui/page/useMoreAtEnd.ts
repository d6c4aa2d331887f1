import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ListActivity } from '#/core/async/usePagedList';

const endsAtBottom = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height >= layoutMeasurement.height &&
  contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;

/** Asks for the next page at the end of a list. The end is told once: after a failure a drag that ends there asks again. */
export const useMoreAtEnd = (activity: ListActivity, loadMore: () => void) => {
  const wasTried = useRef(false);
  const onEndReached = () => {
    // Without network the end would be reached again and again while the finger rests.
    if (activity === 'failed' && wasTried.current) return;
    wasTried.current = activity === 'failed';
    loadMore();
  };
  return {
    onEndReached,
    onScrollEndDrag: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      wasTried.current = false;
      if (activity === 'failed' && endsAtBottom(nativeEvent)) onEndReached();
    },
  };
};
