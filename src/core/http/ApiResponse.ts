/** The envelope of the platform's answers; `errorCode` 0 is success. */
export type ApiResponse<Data = unknown> = {
  errorCode: number;
  data?: Data | null;
  message?: string | null;
};
