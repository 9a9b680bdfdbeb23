import { type FeaturePages, sectionPageToCome } from '@/shared/pages';

const Player = sectionPageToCome('COMMON.PLAY');

export const playerPages = {
  section: () => ({ Player: { screen: Player, navigationOptions: { headerShown: false } } }),
} satisfies FeaturePages;
