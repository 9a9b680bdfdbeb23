/*
 * Keeps a strip at the bottom clear of subtitles while the footer is shown: its height plus the
 * bottom inset of the device, and 0 once it hides.
 */
import { useEffect } from 'react';
import { useInsets } from '@/platform/safeArea/useInsets';
import { adjustPlayer } from '../core/adjustPlayer';
import type { PlayerInstance } from '../core/playerInstance';
import { FOOTER_HEIGHT } from './shell/layers';

/** Subtitles stay readable above the footer. */
export function useTextInset(player: PlayerInstance, isFooterShown: boolean): void {
  const { bottom } = useInsets();
  useEffect(() => {
    adjustPlayer(player, { textInset: isFooterShown ? FOOTER_HEIGHT + bottom : 0 });
  }, [player, isFooterShown, bottom]);
}
