import { NavigationService } from '@/app/manager';
import { t } from '@/app/translations';
import { InitialErrorMessage } from '../startUpPages/InitialErrorMessage';

const startAgain = () => NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry');

/** The CMS gave a menu without sections, so there is nowhere to go. */
export const EmptyMenu = () => (
  <InitialErrorMessage
    errorMessage={{ localizedMessage: t('COMMON.NO_DATA') }}
    onRetryPress={startAgain}
  />
);
