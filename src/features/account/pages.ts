/*
 * Registers the account feature's pages: two in the section with headers of their own, and the
 * others as full-screen modals. Their code sits behind one dynamic import, so it isn't loaded
 * along with this table.
 */
import { t } from '@/base/translations';
import { consentHeader, type FeaturePages, latePages } from '@/shared/pages';
import { backHeader, placeholderHeader } from '@/ui/header';

const accountPage = latePages(() => import('./latePages'));

/**
 * The section is a function, so its header title is translated when it is called and not when this
 * module loads. The title comes after the spread headers to win over theirs.
 */
export const accountPages = {
  section: () => ({
    Register: {
      screen: accountPage('RegisterPage'),
      navigationOptions: {
        ...backHeader,
        ...placeholderHeader,
        headerTitle: t('COMMON.START_WITH_TAVELO'),
      },
    },
    NativeConsents: {
      screen: accountPage('ConsentsDetailed'),
      navigationOptions: consentHeader('SETTINGS.CONSENTS_MENU_ITEM_MOBILES', (navigation) =>
        navigation.navigate('home'),
      ),
    },
  }),
  modal: {
    Login: accountPage('LoginPage', 'fullScreen'),
    Logout: accountPage('LogoutPage', 'fullScreen'),
    PasswordManagement: accountPage('PasswordManagement', 'fullScreen'),
    ConsentsIntroPage: accountPage('ConsentsIntroRoute', 'fullScreen'),
    Onboarding: accountPage('Onboarding', 'fullScreen'),
    InfoScene: accountPage('QuickOnboardingInfoScene', 'fullScreen'),
    SuspendScene: accountPage('SuspendErrorScene', 'fullScreen'),
  },
  addresses: ['Register'],
  userAddresses: ['NativeConsents'],
} satisfies FeaturePages;
