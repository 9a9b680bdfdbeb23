import { BUILD_SETTINGS } from '@/base/constants/buildSettings';

/** What Adobe knows the application by. */
export const adobePrimetimeLocalConfig = {
  softwareStatement: BUILD_SETTINGS.primetimeSoftwareStatement,
  /** On iOS the scheme of the links that lead back from a provider's page. */
  redirectUrl: BUILD_SETTINGS.primetimeRedirectUrl,
};

export const ACCESS_ENABLER_CDN_URL = BUILD_SETTINGS.accessEnablerUrl;

export const isLocalConfig = ({
  softwareStatement,
  redirectUrl,
}: typeof adobePrimetimeLocalConfig): boolean => softwareStatement !== '' && redirectUrl !== '';
