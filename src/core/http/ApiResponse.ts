/** The envelope of the platform's answers; `errorCode` 0 is success. */
export type ApiResponse<Data = unknown> = {
  errorCode: number;
  data?: Data | null;
  message?: string | null;
};

/** A record of which the platform may leave out any field, or send it as null. */
export type Sparse<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
