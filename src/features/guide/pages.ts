/*
 * Registers the guide as TvGuide, its page behind a dynamic import while the header is imported
 * directly.
 */
import { type FeaturePages, latePages } from '@/shared/pages';
import { guideHeader } from './headerControls/guideHeader';

const guidePage = latePages(() => import('./latePages'));

export const guidePages = {
  section: () => ({ TvGuide: { screen: guidePage('Epg'), navigationOptions: guideHeader } }),
  addresses: ['TvGuide'],
} satisfies FeaturePages;
