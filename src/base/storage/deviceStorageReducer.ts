import type { DeviceSettings } from './deviceSettings';

/** Each action that sets one field, with the field. */
const FIELD_OF_ACTION = {
  setLanguage: 'language',
  setAspectRatio: 'aspectRatio',
  setVideoQualityProfile: 'videoQualityProfile',
  setDownloadProfile: 'downloadProfile',
  setShowMobileNetworkWarning: 'showMobileNetworkWarning',
  setVideoStreamingOverCellular: 'videoStreamingOverCellular',
  setDownloadsOverCellular: 'downloadsOverCellular',
  setAutoParentalLockInterval: 'autoParentalLockInterval',
  setAutoPlayNextItem: 'autoPlayNextItem',
  setRememberPassword: 'rememberPassword',
  setOnboardingCompleted: 'onboardingCompleted',
  setParentalControlLocked: 'parentalControlLocked',
  setShowEnforceChangePassword: 'showEnforceChangePassword',
  setCookieConsent: 'cookieConsentGiven',
  setEpgSelectedListMode: 'epgSelectedListMode',
  setDataSaverValue: 'dataSaverValue',
  setPlayerVolume: 'playerVolume',
} as const satisfies Record<string, keyof DeviceSettings>;

type FieldAction = keyof typeof FIELD_OF_ACTION;
type DeviceStorageActionType = 'initState' | FieldAction;

const ACTION_TYPES: DeviceStorageActionType[] = [
  'initState',
  ...(Object.keys(FIELD_OF_ACTION) as FieldAction[]),
];

/** Every action type under its own name. */
export const DEVICE_STORAGE_ACTIONS = Object.freeze(
  Object.fromEntries(ACTION_TYPES.map((type) => [type, type])),
) as { readonly [Type in DeviceStorageActionType]: Type };

export type DeviceStorageAction =
  | { type: 'initState'; payload?: Partial<DeviceSettings> }
  | { type: 'setCookieConsent'; payload?: unknown }
  | {
      [Type in Exclude<FieldAction, 'setCookieConsent'>]: {
        type: Type;
        payload?: DeviceSettings[(typeof FIELD_OF_ACTION)[Type]];
      };
    }[Exclude<FieldAction, 'setCookieConsent'>];

/** The settings as the app store holds them: empty until the stored ones are loaded. */
export type DeviceSettingsState = Partial<DeviceSettings>;

export function deviceStorageReducer(
  state: DeviceSettingsState,
  action: DeviceStorageAction,
): DeviceSettingsState {
  if (action.type === 'initState') return { ...action.payload };
  if (!Object.hasOwn(FIELD_OF_ACTION, action.type)) return state;
  const value = action.type === 'setCookieConsent' ? Boolean(action.payload) : action.payload;
  return { ...state, [FIELD_OF_ACTION[action.type]]: value };
}
