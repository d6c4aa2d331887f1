import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { readInstant } from './instants';
import { isNumberOrText, leadingNumber } from './numbers';

// What comes from the server, the host or the store may be of another kind than agreed. A reader gives it in the agreed
// kind, or undefined when there is nothing to read. A record is written once, as its reader: its type follows from it.

export type Reader<Value> = (value: unknown) => Value | undefined;

/** What a reader gives when there is something to read: `type Quote = Read<typeof quote>`. */
export type Read<R extends (value: unknown) => unknown> = NonNullable<ReturnType<R>>;

export const text = <Text extends string = string>(value: unknown) =>
  isNumberOrText(value) ? (String(value) as Text) : undefined;

const orNone = (number: number) => (Number.isNaN(number) ? undefined : number);

export const number = (value: unknown) => orNone(leadingNumber(value));

/** For an amount that is only drawn, and for a code that goes back to the platform: as it came. */
export const numberOrText: Reader<number | string> = (value) => (isNumberOrText(value) ? value : undefined);

/** For a field that this app only hands on: as it came. */
export const asSent = (value: unknown) => value ?? undefined;

export const time = (value: unknown) => (isNumberOrText(value) ? orNone(readInstant(value)) : undefined);

const flags = new Map<unknown, boolean>([
  [true, true],
  ['true', true],
  ['Y', true],
  [1, true],
  ['1', true],
  [false, false],
  ['false', false],
  ['N', false],
  [0, false],
  ['0', false],
]);

export const flag = (value: unknown) => flags.get(value);

/** Gives `missing` for what can't be read. */
export const or =
  <Value>(read: Reader<Value>, missing: NoInfer<Value>) =>
  (value: unknown): Value =>
    read(value) ?? missing;

/** Leaves out the items that can't be read. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const items: Item[] = [];
    for (const sent of value) {
      const item = read(sent);
      if (item !== undefined) items.push(item);
    }
    return items;
  };

/** Names, addresses and the like; none when there is nothing to read. */
export const texts = or(listOf(text), []);

type Readers = Record<string, (value: unknown) => unknown>;
/** The fields that are always there: the vital ones, and those that `or` gives a value. */
type Sure<Fields extends Readers, Vital> = {
  [Name in keyof Fields]: Name extends Vital ? Name : undefined extends ReturnType<Fields[Name]> ? never : Name;
}[keyof Fields];
type Given<Fields extends Readers, Vital> = { [Name in Sure<Fields, Vital>]: Read<Fields[Name]> } & {
  [Name in Exclude<keyof Fields, Sure<Fields, Vital>>]?: Read<Fields[Name]>;
};
type Plain<Fields> = Fields extends infer Same ? { [Name in keyof Same]: Same[Name] } : never;

/** Leaves out the fields that can't be read, and hands on those that have no reader. Without a vital field it is none. */
export const record = <Fields extends Readers, Vital extends keyof Fields & string = never>(
  fields: Fields,
  ...vital: Vital[]
): Reader<Plain<Given<Fields, Vital>>> => {
  const readers = Object.entries(fields);
  return (value) => {
    if (!isPlainObject(value)) return undefined;
    const given: Record<PropertyKey, unknown> = { ...value };
    for (const [name, read] of readers) {
      const field = read(given[name]);
      if (field !== undefined) given[name] = field;
      else if (name in given) delete given[name];
    }
    return vital.some((name) => (given[name] ?? '') === '') ? undefined : (given as Plain<Given<Fields, Vital>>);
  };
};

/** For a record that is read here and handed on: `sent` is the whole of it, as it came. */
export const handedOn =
  <Value extends object>(read: Reader<Value>): Reader<Value & { sent: object }> =>
  (sent) => {
    const value = read(sent);
    return value && { ...value, sent: sent as object };
  };

/** For the parameters of a page: one that can't be read is as good as not given. */
export const paramsOf = <Fields extends Readers>(fields: Fields) => {
  const read = record<Fields, never>(fields);
  return (params: unknown) => (read(params) ?? read({})) as Plain<Given<Fields, never>>;
};
