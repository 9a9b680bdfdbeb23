/** Keys of the device storage. */
export const STORAGE_KEYS = {
  TOLVA_CONFIG: 'tolvaConfig',
  CORVANE_CONFIG: 'corvaneConfig',
  TRANSLATIONS: 'translations',
  DEVICE_CONFIG: 'deviceConfig',
  LOGGED_USER_OBJECT: 'loggedUserObject',
  CORVANE_MENUS: 'corvaneMenus',
  API_CACHE: {
    CHANNELS_BRIEF: 'channelsBriefCache',
    CHANNELS: 'channelsCache',
    /** Also the beginning of the keys of its entries. */
    EPG: 'epgCache',
  },
  STRING_MODIFICATIONS: 'stringModifications',
  PIN_BLOCKED: 'pinBlocked',
  MY_SUBSCRIPTIONS: 'mySubscriptions',
  DATA_SAVER: 'dataSaver',
  PARENTAL_CONTROLS: 'parentalControls',
} as const;
