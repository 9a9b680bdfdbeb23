import { t } from '@/base/translations';
import { consentHeader, type FeaturePages, latePages } from '@/shared/pages';
import { backOrTextHeader, plainHeader, searchHeader } from '@/ui/header';
import { DetailsHeaderTitle } from './DetailsHeaderTitle';

/** Those that are loaded later. */
export const detailsPage = latePages(() => import('./latePages'));

export const detailsPages = {
  section: () => ({
    Details: {
      screen: detailsPage('DetailsPage'),
      navigationOptions: {
        ...backOrTextHeader,
        ...searchHeader,
        headerTitle: () => <DetailsHeaderTitle />,
      },
    },
    CanalplusAboutService: {
      screen: detailsPage('CanalPlusAboutService'),
      navigationOptions: {
        ...plainHeader,
        headerTitle: t('PARTNER.CANALPLUS.INFO_ABOUT_SERVICE_MOBILES'),
      },
    },
    CanalplusConsent: {
      screen: detailsPage('CanalplusConsentDialog'),
      navigationOptions: consentHeader(
        'PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES',
        (navigation) => navigation.goBack(),
      ),
    },
  }),
  addresses: ['CanalplusAboutService'],
  modal: {
    PreConsentScene: detailsPage('PreConsentPage', 'fullScreen'),
    VoyoPromoScene: detailsPage('VoyoPromoPage', 'fullScreen'),
    PackageInfoScene: detailsPage('PackageInfoPage', 'fullScreen'),
  },
} satisfies FeaturePages;
