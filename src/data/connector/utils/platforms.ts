/** The operator's own catalogues; every other platform is a partner's. */
const INTERNAL_PLATFORMS = new Set(['cinema', 'cinema_plus', 'kids', 'sport']);

export const isInternalPlatform = (platform: string) =>
  INTERNAL_PLATFORMS.has(platform.toLowerCase());
