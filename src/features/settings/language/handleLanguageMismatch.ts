import { t } from '@/base/translations';
import type { AppErrorHandler } from '@/state/contexts/appErrorHandler';
import { NavigationService } from '@/state/manager';

interface Choice {
  current: string | undefined;
  options: readonly string[];
}

const isKnown = ({ current, options }: Choice) =>
  current !== undefined && options.includes(current);

/**
 * What the middleware holds for a viewer may no longer be among what it offers. Any save would be
 * refused then, so the app starts again and takes what it is told.
 */
export function handleLanguageMismatch(
  { app, audio }: { app: Choice; audio?: Choice },
  setError: AppErrorHandler['setError'],
): void {
  const missing = [!isKnown(app) && 'App', audio && !isKnown(audio) && 'Audio'].filter(Boolean);
  if (missing.length === 0) return;
  setError({
    error: { message: t('ERROR.UNKNOWN') },
    screenId: 'languageSettings',
    closeErrorModalCallback: () =>
      NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry'),
  });
  throw new Error(`Unable to find current ${missing.join(', ')} language in options`);
}
