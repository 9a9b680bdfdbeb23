import { BUILD_SETTINGS } from '@/base/constants/buildSettings';
import { Device } from '@/base/device';
import type { PartnerApp } from '@/platform/links/allowedSchemes';

interface StoreEntry {
  /** Country and name in the address of the App Store's page. */
  locale: string;
  name: string;
  appStoreId: string;
  playStoreId: string;
}

const { voyoAppStoreNameCz, voyoPlayStoreIdCz, voyoPlayStoreIdSk, voyoPlayStoreIdRo } =
  BUILD_SETTINGS;

const SLOVAK: StoreEntry = {
  locale: 'sk',
  name: 'voyo-sk',
  appStoreId: '564759871',
  playStoreId: voyoPlayStoreIdSk,
};
const ROMANIAN: StoreEntry = {
  locale: 'ro',
  name: 'voyo-ro',
  appStoreId: '544688095',
  playStoreId: voyoPlayStoreIdRo,
};
const CZECH: StoreEntry = {
  locale: 'cz',
  name: voyoAppStoreNameCz,
  appStoreId: '529093783',
  playStoreId: voyoPlayStoreIdCz,
};

const STORE_ENTRIES: Readonly<Record<PartnerApp, StoreEntry>> = {
  'cz.voyo': CZECH,
  'sk.voyo': SLOVAK,
  'ro.voyo': ROMANIAN,
  'cz.voyo.stage.beta': { ...CZECH, locale: 'sk', name: 'voyo-cz' },
  'sk.voyo.stage': SLOVAK,
  'ro.voyo.stage': ROMANIAN,
};

/** The page of the app in the device's store. Nothing where the operator has not named the app. */
export function getStoreUrl(app: PartnerApp): string | undefined {
  const { locale, name, appStoreId, playStoreId } = STORE_ENTRIES[app];
  if (Device.isIos) {
    return name && `https://apps.apple.com/${locale}/app/${name}/id${appStoreId}`;
  }
  return playStoreId && `https://play.google.com/store/apps/details?id=${playStoreId}`;
}
