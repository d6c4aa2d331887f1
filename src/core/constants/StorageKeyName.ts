import { keyMirror } from './keyMirror';

/**
 * Keys of the host's store that the host's own pages know too.
 *
 * Assumed: what the host leaves there for a page goes when its user signs out. Those records don't say whose they are.
 */
export const StorageKeyName = keyMirror(
  'STORAGE_KEY_ALL',
  'QV_CACHE_INQUIRY_QUOTE_DETAIL',
  'QV_CACHE_INQUIRY_QUOTE_SIMPLE_DEMAND_DETAIL',
  'QV_CACHE_JY_INQUIRY_QUOTE_DETAIL',
  'STORAGE_KEY_HOME_PAGE_SMALLVERSION_MENU',
  'STORAGE_KEY_HOME_PAGE_NORMAL_MENU',
  'STORAGE_KEY_HOME_PAGE_FLOORS',
  'STORAGE_KEY_HOME_PAGE_ADVERTISEMENT',
  'QV_UPDATE_HINT_BAR_STATE_V2',
  'STORYGE_KEY_SETTING_CONTENT_RECOMMEND',
  'HOME_PAGE_CONFIGS',
  'HOME_PAGE_CONFIGS_PUBLIC',
  'NEW_BANNER_CONFIG',
  'NEW_BANNER_CONFIG_PUBLIC',
  'OPERATIONS_INFO',
  'appHomeShowType',
  'QV_INQUIRY_REINQUIRY',
  'contactNumberKey',
  'ec_address_info',
);
