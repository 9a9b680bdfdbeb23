import { useEffect } from 'react';
import type { PlayerInstance } from '../core/playerInstance';
import { FOOTER_HEIGHT } from './shell/layers';

/** Subtitles stay readable above the footer. */
export function useTextInset(player: PlayerInstance, isFooterShown: boolean): void {
  useEffect(() => {
    player.textInset = isFooterShown ? FOOTER_HEIGHT : 0;
  }, [player, isFooterShown]);
}
