import { useFeature } from '@/kit/settings/useFeature';
import { CastButton } from '../casting/CastButton';

const NO_CASTING = { chromecast: 'none' };
/** "only_vod" and "only_live" allow casting for everything as well. */
const ALLOWED: unknown[] = ['all', 'only_vod', 'only_live'];

/** Google Cast, where the application's settings allow it. */
export const ChromecastButton = () =>
  ALLOWED.includes(useFeature('casting_options', NO_CASTING).chromecast) ? <CastButton /> : null;

ChromecastButton.displayName = 'ChromecastButton';
