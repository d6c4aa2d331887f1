/** Before the paths of the platform's newer requests. */
export const REPLACE_URL_V1 = '/terminal-v1';
/** The value of the request header "local-encrypt". */
export const CONSTAN_HEADER_ENCRYPT_VALUE = '1';
