import type { View } from 'react-native';
import type { StandardName } from '#/features/identification/standardNameService';

// Between the name rows of a page and the one list and the one popover that it has. Pages of the same route can be
// open at once: only the one in front listens.
export const openDropdownEventName = 'OPEN_POPOVER_DROPDOWN';
export const closePopoverDropdownEventName = 'CLOSE_POPOVER_DROPDOWN';
export const openReSelectPopoverEventName = 'OPEN_RESELECT_PARTS_POPOVER';

type Request = {
  /** What the names are shown beside. */
  node: View | null;
  standardNames: StandardName[];
  /** Stands out in the names. */
  userNeedName: string;
};

export type DropdownRequest = Request & { onPressDropdownItem: (name: StandardName) => void };
export type PopoverRequest = Request & {
  onPressReSelectPopoverItem: (name: StandardName) => void;
  closeCallback: () => void;
};
