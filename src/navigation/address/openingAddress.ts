import { isWebBased } from '@/kit/runtime/buildValues';
import type { ModalRouteName, SectionRouteName } from '../routes';

export interface Address {
  section?: string;
  page?: string;
}

/** Pages that need nothing but their name. The others open from the page that has their item. */
const ADDRESSABLE: readonly string[] = [
  'Search',
  'TvGuide',
  'Register',
  'SettingsParental',
  'DeviceManagement',
  'NetworkSettings',
  'LanguageSettings',
  'VideoQualitySettings',
  'FavoriteSettings',
  'RecordingsAll',
  'RecordingsAllIPTV',
  'AppInfo',
  'ClearCache',
  'AccountInfo',
  'NativeConsents',
] satisfies SectionRouteName[];

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

/** "/settings/AppInfo?device=phone": a section and a page in it. */
export function readAddress(path: string): Address {
  const [section, page] = (path.split(/[?#]/)[0] ?? '').split('/').filter(Boolean).map(decode);
  return { section, page: page && ADDRESSABLE.includes(page) ? page : undefined };
}

let opening: Address | undefined = isWebBased ? readAddress(location.pathname) : {};

const SIGN_IN: ModalRouteName = 'Login';

/** The sign-in, when the app is opened at its address: the one full-screen page that can be. */
export function takeOpeningModal(): ModalRouteName | undefined {
  if (opening?.section !== SIGN_IN) return undefined;
  opening = undefined;
  return SIGN_IN;
}

/** Where the address leads when the app is opened; nowhere the second time. */
export function takeOpeningAddress(): Address {
  const address = opening ?? {};
  opening = undefined;
  return address;
}
