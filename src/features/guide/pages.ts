import { type FeaturePages, sectionPageToCome } from '@/shared/pages';
import { guideHeader } from './headerControls/guideHeader';

const TvGuide = sectionPageToCome('TV.GUIDE');

export const guidePages = {
  section: () => ({ TvGuide: { screen: TvGuide, navigationOptions: guideHeader } }),
  addresses: ['TvGuide'],
} satisfies FeaturePages;
