import { isWebBased } from '@/kit/runtime/buildValues';
import { addressablePages } from '../featurePages';
import type { ModalRouteName } from '../routes';

export interface Address {
  section?: string;
  page?: string;
}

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
  return { section, page: page && isAddressable(page) ? page : undefined };
}

const isAddressable = (page: string) => (addressablePages as readonly string[]).includes(page);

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
