import { t } from '@/base/translations';
import { NavigationService } from '@/state/manager';
import { InitialErrorMessage } from '../startUpPages/InitialErrorMessage';

const startAgain = () => NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry');

/** The CMS gave a menu without sections, so there is nowhere to go. */
export const EmptyMenu = () => (
  <InitialErrorMessage
    errorMessage={{ localizedMessage: t('COMMON.NO_DATA') }}
    onRetryPress={startAgain}
  />
);
