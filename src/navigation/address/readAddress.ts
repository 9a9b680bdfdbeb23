import { isWebBased } from '@/kit/runtime/buildValues';
import type { PageType } from '@/models/cms/pageTypes';
import { HOME_SECTION, type ModalRouteName, WATCH_TV_SECTION } from '@/models/routes';
import { addressablePages, addressablePagesForUsers, pagesBesideMenu } from '../featurePages';
import { isRowShown } from '../menu/menuRows';
import { nameTabs } from '../menu/nameTabs';
import type { MenuRow } from '../menu/types';

/** What an address opens: a section, and maybe one of its tabs or a page above its own. */
export interface Address {
  section?: string;
  tab?: string;
  page?: string;
  /** Of that page. */
  params?: object;
  /** A page that the section's own one shows beside its list. */
  pageBesideMenu?: string;
}

/** Of the page that searches, and of its address. */
export const SEARCH_PARAMETERS = ['typed', 'query', 'queryScope'] as const;

interface Viewer {
  items: readonly MenuRow[];
  isSignedIn(): boolean;
}

let viewer: Viewer = { items: [], isSignedIn: () => false };

/** Addresses open nothing that the viewer could not open by hand. */
export function setViewer(next: Viewer): void {
  viewer = next;
}

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

const listParts = (path: string) =>
  (path.split(/[?#]/)[0] ?? '').split('/').filter(Boolean).map(decode);

function isOpenTo(page: string, isSignedIn: boolean): boolean {
  const pages: readonly string[] = isSignedIn
    ? [...addressablePages, ...addressablePagesForUsers]
    : addressablePages;
  return pages.includes(page);
}

/** Where the app opens without an address. */
function chooseSection(isSignedIn: boolean): string | undefined {
  const shown = viewer.items.filter((row) => isRowShown(row, isSignedIn)).map(({ path }) => path);
  const usual = isSignedIn ? HOME_SECTION : WATCH_TV_SECTION;
  return shown.includes(usual) ? usual : (shown[0] ?? viewer.items[0]?.path);
}

/** "/settings/AppInfo?device=phone": a section and a page in it. */
export function readAddress(path: string): Address {
  const [section, name, tabOfPage] = listParts(path);
  const isSignedIn = viewer.isSignedIn();
  const row = viewer.items.find((item) => item.path === section);
  if (!row || !isRowShown(row, isSignedIn)) return { section: chooseSection(isSignedIn) };
  if (!name) return { section };
  const { items: tabs = [] } = row;
  if (tabs.length > 1 && nameTabs(tabs).some((tab) => tab.name === name)) {
    return { section, tab: name };
  }
  // Such a page lists only what is open to the viewer, and begins with its first one otherwise.
  if (pagesBesideMenu[row.type as PageType]?.includes(name)) {
    return { section, pageBesideMenu: name };
  }
  if (!isOpenTo(name, isSignedIn)) return { section };
  const parameters = new URLSearchParams(path.split('?')[1]);
  const known = SEARCH_PARAMETERS.flatMap((key) => {
    const value = parameters.get(key);
    return value ? [[key, value]] : [];
  });
  const params = { ...Object.fromEntries(known), ...(tabOfPage && { tab: tabOfPage }) };
  return { section, page: name, ...(Object.keys(params).length > 0 && { params }) };
}

let openingPath = '';

const SIGN_IN: ModalRouteName = 'Login';

/**
 * Reads the address when a start has ended: the viewer may have gone back meanwhile. Tells whether
 * it is that of the sign-in, the one full-screen page that can be opened by it.
 */
export function keepOpeningAddress(): boolean {
  if (!isWebBased) return false;
  openingPath = location.pathname + location.search;
  return listParts(openingPath)[0] === SIGN_IN;
}

/** Where the address led at the end of the start; the usual section the second time. */
export function takeOpeningAddress(): Address {
  const address = readAddress(openingPath);
  openingPath = '';
  return address;
}
