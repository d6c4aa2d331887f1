import { filterEmoji } from '#/core/format/emoji';
import { beginningOf, filterSpace } from '#/core/format/texts';

const VIN_LENGTH = 17;

/** What the box makes of a text that was typed, or pasted with blanks. */
export const toSearchText = (typed: string) => filterEmoji(beginningOf(filterSpace(typed), VIN_LENGTH).toUpperCase());

/** Everything, the end of a VIN or of a number, or a whole VIN: older cars have a shorter one. */
const searched = [0, 4, 13, VIN_LENGTH];
export const isSearched = (text: string) => searched.includes(text.length);

/** Until the end of a number is typed, nothing is asked for. */
export const isBegun = (text: string) => text.length > 0 && text.length < 4;
