import { t } from '@/base/translations';
import { consentHeader, type FeaturePages } from '@/shared/pages';
import { backOrTextHeader, plainHeader, searchHeader } from '@/ui/header';
import { DetailsHeaderTitle } from './DetailsHeaderTitle';
import { DetailsPage } from './DetailsPage';
import {
  CanalPlusAboutService,
  CanalplusConsentDialog,
  PackageInfoPage,
  PreConsentPage,
  VoyoPromoPage,
} from './partner/partnerPages';

export const detailsPages = {
  section: () => ({
    Details: {
      screen: DetailsPage,
      navigationOptions: {
        ...backOrTextHeader,
        ...searchHeader,
        headerTitle: () => <DetailsHeaderTitle />,
      },
    },
    CanalplusAboutService: {
      screen: CanalPlusAboutService,
      navigationOptions: {
        ...plainHeader,
        headerTitle: t('PARTNER.CANALPLUS.INFO_ABOUT_SERVICE_MOBILES'),
      },
    },
    CanalplusConsent: {
      screen: CanalplusConsentDialog,
      navigationOptions: consentHeader(
        'PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES',
        (navigation) => navigation.goBack(),
      ),
    },
  }),
  addresses: ['CanalplusAboutService'],
  modal: {
    PreConsentScene: PreConsentPage,
    VoyoPromoScene: VoyoPromoPage,
    PackageInfoScene: PackageInfoPage,
  },
} satisfies FeaturePages;
