import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { type DateText, readInstant } from './instants';
import { leadingNumber } from './numbers';

// What comes from the server, the host or the store may be of another kind than agreed. A reader gives it in the agreed
// kind, or undefined when there is nothing to read.

export type Reader<Value> = (value: unknown) => Value | undefined;

const isNumberOrText = (value: unknown) => typeof value === 'number' || typeof value === 'string';

export const text = <Text extends string>(value: unknown) =>
  isNumberOrText(value) ? (String(value) as Text) : undefined;

const orNone = (number: number) => (Number.isNaN(number) ? undefined : number);

export const number = (value: unknown) => orNone(leadingNumber(value));

/** For an amount that is only drawn or sent on, as it came. */
export const numberOrText = (value: unknown) => (isNumberOrText(value) ? (value as number | string) : undefined);

export const time = (value: unknown) => (isNumberOrText(value) ? orNone(readInstant(value as DateText)) : undefined);

const flags = new Map([
  ['true', true],
  ['Y', true],
  ['1', true],
  ['false', false],
  ['N', false],
  ['0', false],
]);

export const flag = (value: unknown) => flags.get(String(value));

/** Gives `missing` for what can't be read. */
export const or =
  <Value>(read: Reader<Value>, missing: Value) =>
  (value: unknown): Value =>
    read(value) ?? missing;

/** Leaves out the items that can't be read. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value) =>
    Array.isArray(value) ? value.map(read).filter((item) => item !== undefined) : undefined;

type Readers<Fields> = { [Name in keyof Fields]-?: Reader<NonNullable<Fields[Name]>> };

/** Leaves out the fields that can't be read, and hands on those that have no reader. Without a vital field it is none. */
export const recordOf =
  <Fields extends object>(readers: Readers<Fields>, ...vital: (keyof Fields)[]): Reader<Fields> =>
  (value) => {
    if (!isPlainObject(value)) return undefined;
    const record: Record<PropertyKey, unknown> = { ...value };
    for (const [name, read] of Object.entries<Reader<unknown>>(readers)) {
      const field = read(record[name]);
      if (field === undefined) delete record[name];
      else record[name] = field;
    }
    return vital.some((name) => (record[name] ?? '') === '') ? undefined : (record as Fields);
  };

/** For the parameters of a page: one that can't be read is as good as not given. */
export const paramsOf = <Params extends object>(readers: Readers<Params>) =>
  or(recordOf(readers as Readers<Partial<Params>>), {});
