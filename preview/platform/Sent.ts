/** A record as the platform may send it: any field can be null. */
export type Sent<Value> = Value extends string | number | boolean
  ? Value
  : Value extends (infer Item)[]
    ? Sent<Item>[]
    : { [Name in keyof Value]: Sent<Value[Name]> | null };
