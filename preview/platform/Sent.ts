/** A record as the platform may send it: any field can be null, and `sent` is the app's own. */
export type Sent<Value> = Value extends string | number | boolean
  ? Value
  : Value extends (infer Item)[]
    ? Sent<Item>[]
    : { [Name in keyof Value as Exclude<Name, 'sent'>]: Sent<Value[Name]> | null };
