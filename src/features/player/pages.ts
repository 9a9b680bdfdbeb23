/*
 * Registers the player's route as a section screen without navigation header.
 */
import type { FeaturePages } from '@/shared/pages';
import { PlayerRoute } from './PlayerRoute';

export const playerPages = {
  section: () => ({ Player: { screen: PlayerRoute, navigationOptions: { headerShown: false } } }),
} satisfies FeaturePages;
