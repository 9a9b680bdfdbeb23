import { locale } from '@/platform/locale';
import { DEFAULT_LANGUAGE, TOLVA_SUPPORTED_LANGUAGES } from '../constants/languages';
import { getDeviceAspectRatio } from '../device';

/** What the viewer chose on this device, and what the device should remember. */
export interface DeviceSettings {
  /** Of the app's texts and of what the middleware sends. */
  language: string;
  aspectRatio: '16:9' | '4:3';
  videoQualityProfile: string;
  downloadProfile: string;
  autoPlayNextItem: boolean;
  rememberPassword: boolean;
  onboardingCompleted: boolean;
  /** Ask a user whose account demands it to change the credentials. */
  showEnforceChangePassword: boolean;
  cookieConsentGiven: boolean;
  showMobileNetworkWarning: boolean;
  videoStreamingOverCellular: boolean;
  downloadsOverCellular: boolean;
  /** Minutes after which parental control locks again; 0 for never. */
  autoParentalLockInterval: number;
  playerVolume: number;
  /** "favorites" or the empty text. */
  epgSelectedListMode: string;
  parentalControlLocked?: boolean;
  dataSaverValue?: boolean;
}

function getSystemLanguage(): string {
  try {
    const language = locale.getPreferred().slice(0, 2);
    return TOLVA_SUPPORTED_LANGUAGES.includes(language) ? language : DEFAULT_LANGUAGE;
  } catch {
    return DEFAULT_LANGUAGE;
  }
}

let language: DeviceSettings['language'] | undefined;
let aspectRatio: DeviceSettings['aspectRatio'] | undefined;

/** Two fields are read from the device, once, when they are first asked for. */
export const DEFAULT_DEVICE_CONFIG: Readonly<DeviceSettings> = {
  get language() {
    language ??= getSystemLanguage();
    return language;
  },
  get aspectRatio() {
    aspectRatio ??= getDeviceAspectRatio();
    return aspectRatio;
  },
  videoQualityProfile: 'p0',
  downloadProfile: 'p0',
  autoPlayNextItem: true,
  rememberPassword: true,
  onboardingCompleted: false,
  showEnforceChangePassword: true,
  cookieConsentGiven: false,
  showMobileNetworkWarning: true,
  videoStreamingOverCellular: false,
  downloadsOverCellular: false,
  autoParentalLockInterval: 30,
  playerVolume: 1,
  epgSelectedListMode: '',
};

const FIELD_TYPES: Record<keyof DeviceSettings, 'string' | 'number' | 'boolean'> = {
  language: 'string',
  aspectRatio: 'string',
  videoQualityProfile: 'string',
  downloadProfile: 'string',
  autoPlayNextItem: 'boolean',
  rememberPassword: 'boolean',
  onboardingCompleted: 'boolean',
  showEnforceChangePassword: 'boolean',
  cookieConsentGiven: 'boolean',
  showMobileNetworkWarning: 'boolean',
  videoStreamingOverCellular: 'boolean',
  downloadsOverCellular: 'boolean',
  autoParentalLockInterval: 'number',
  playerVolume: 'number',
  epgSelectedListMode: 'string',
  parentalControlLocked: 'boolean',
  dataSaverValue: 'boolean',
};

function isUsable(name: string, value: unknown): boolean {
  if (!Object.hasOwn(FIELD_TYPES, name)) return false;
  if (typeof value !== FIELD_TYPES[name as keyof DeviceSettings]) return false;
  // The middleware refuses every request that names another one.
  return name !== 'language' || TOLVA_SUPPORTED_LANGUAGES.includes(String(value));
}

/** The settings found in a stored record. A value that can't be used counts as missing. */
export function readDeviceSettings(stored: unknown): Partial<DeviceSettings> {
  if (typeof stored !== 'object' || stored === null) return {};
  return Object.fromEntries(
    Object.entries(stored).filter(([name, value]) => isUsable(name, value)),
  );
}
