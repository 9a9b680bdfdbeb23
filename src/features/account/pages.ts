import { t } from '@/base/translations';
import { ConsentsDetailed } from '@/shared/account';
import { consentHeader, type FeaturePages } from '@/shared/pages';
import { backHeader, placeholderHeader } from '@/ui/header';
import { ConsentsIntroRoute } from './ConsentsIntroRoute';
import { LoginPage } from './login/LoginPage';
import { LogoutPage } from './logout/LogoutPage';
import { QuickOnboardingInfoScene } from './notices/QuickOnboardingInfoScene';
import { SuspendErrorScene } from './notices/SuspendErrorScene';
import { Onboarding } from './onboarding/Onboarding';
import { PasswordManagement } from './passwordManagement/PasswordManagement';
import { RegisterPage } from './RegisterPage';

export const accountPages = {
  section: () => ({
    Register: {
      screen: RegisterPage,
      navigationOptions: {
        ...backHeader,
        ...placeholderHeader,
        headerTitle: t('COMMON.START_WITH_TAVELO'),
      },
    },
    NativeConsents: {
      screen: ConsentsDetailed,
      navigationOptions: consentHeader('SETTINGS.CONSENTS_MENU_ITEM_MOBILES', (navigation) =>
        navigation.navigate('home'),
      ),
    },
  }),
  modal: {
    Login: LoginPage,
    Logout: LogoutPage,
    PasswordManagement,
    ConsentsIntroPage: ConsentsIntroRoute,
    Onboarding,
    InfoScene: QuickOnboardingInfoScene,
    SuspendScene: SuspendErrorScene,
  },
  addresses: ['Register'],
  userAddresses: ['NativeConsents'],
} satisfies FeaturePages;
