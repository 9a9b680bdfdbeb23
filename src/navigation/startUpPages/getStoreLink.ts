interface StoreLinks {
  googleplayUrl?: string;
  appstoreUrl?: string;
}

/** The store's page of the app as a link that its own app opens, not the browser. */
export const getStoreLink = (
  { googleplayUrl = '', appstoreUrl = '' }: StoreLinks,
  isAndroid: boolean,
): string =>
  isAndroid
    ? googleplayUrl.replace(/^https:\/\/[^/]+\/store\/apps\//, 'market://')
    : appstoreUrl.replace(/^https:/, 'itms-apps:');
