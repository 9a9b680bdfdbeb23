import type { FeaturePages } from '@/shared/pages';
import { Epg } from '.';
import { guideHeader } from './headerControls/guideHeader';

export const guidePages = {
  section: () => ({ TvGuide: { screen: Epg, navigationOptions: guideHeader } }),
  addresses: ['TvGuide'],
} satisfies FeaturePages;
