/*
 * Tells an anonymous viewer that nobody is signed in and offers a button to the sign-in. The
 * sign-in screen is nested, so the navigation names the stack first and passes the screen as a
 * parameter.
 */
import { useTranslation } from 'react-i18next';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import {
  VEBO_DEFAULT_ROOT_SCREENS as ROOT,
  VEBO_DEFAULT_SCREENS as SCREEN,
} from '@/kit/constants/screens';
import { MainButton } from '../parts/buttons';
import { Line } from './lines';

export function SignInLine() {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const open = () =>
    navigation.navigate(ROOT.OTHER_SCREENS_STACK_SCREEN, { screen: SCREEN.SIGN_IN });
  return (
    <Line title={t('settings.technicalInfo.anonymous')} note={t('auth.signIn.description')}>
      <MainButton title={t('auth.signIn.title')} onPress={open} />
    </Line>
  );
}
