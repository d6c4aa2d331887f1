/** An action as a reducer meets it: a type, and fields that the type decides. */
export type AnyAction = { type: string; [field: string]: unknown };
