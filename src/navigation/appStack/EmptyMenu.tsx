import { NavigationService } from '@/app/manager';
import { t } from '@/app/translations';
import { Button } from '@/ui/components';
import { InfoPage } from '@/ui/content/infoPage';

const startAgain = () => NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry');

/** The CMS gave a menu without sections, so there is nowhere to go. */
export const EmptyMenu = () => (
  <InfoPage message={t('ERROR.UNKNOWN')}>
    <Button title={t('COMMON.RETRY')} onPress={startAgain} testID="retry_button" />
  </InfoPage>
);
