import { Text } from 'react-native';
import { fontStyles } from '@/base/theme';
import { t } from '@/base/translations';
import {
  consentHeader,
  type FeaturePages,
  modalPageToCome,
  sectionPageToCome,
} from '@/shared/pages';
import { backOrTextHeader, plainHeader, searchHeader } from '@/ui/header';
import { Onboarding } from './onboarding/Onboarding';

const DetailsHeaderTitle = () => <Text style={fontStyles.title}>{t('COMMON.DETAILS')}</Text>;

const Details = sectionPageToCome('COMMON.DETAILS');
const CanalPlusAboutService = sectionPageToCome('PARTNER.CANALPLUS.INFO_ABOUT_SERVICE_MOBILES');
const CanalplusConsentDialog = sectionPageToCome('PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES');

export const detailsPages = {
  section: () => ({
    Details: {
      screen: Details,
      navigationOptions: {
        ...backOrTextHeader,
        ...searchHeader,
        headerTitle: () => <DetailsHeaderTitle />,
      },
    },
    CanalplusAboutService: { screen: CanalPlusAboutService, navigationOptions: plainHeader },
    CanalplusConsent: {
      screen: CanalplusConsentDialog,
      navigationOptions: consentHeader(
        'PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES',
        (navigation) => navigation.goBack(),
      ),
    },
  }),
  modal: {
    Onboarding,
    InfoScene: modalPageToCome('COMMON.START_FREE_TRIAL_MOBILES'),
    SuspendScene: modalPageToCome('COMMON.SUSPENDED_ACCOUNT_TITLE'),
    PreConsentScene: modalPageToCome('PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES'),
    VoyoPromoScene: modalPageToCome('PARTNER.VOYO.PACKAGE1_TRIAL_TITLE_MOBILES'),
    PackageInfoScene: modalPageToCome('PARTNER.VOYO.PACKAGE2_TITLE_MOBILES'),
  },
} satisfies FeaturePages;
