import { useEffect } from 'react';
import { Theme } from '@/base/theme';
import type { PlayerInstance } from '@/player/core';
import { adjustPlayer } from '@/player/core/adjustPlayer';
import { CARD_HEIGHT } from './panels/BingeWatchingModal';

/** The seek bar with the time above its dot. */
const BAR_HEIGHT = 2 * Theme.playerFooterHeight;

/** Subtitles stay readable above what lies at the lower edge. */
export function useTextInset(
  player: PlayerInstance | null,
  covers: { isBarShown: boolean; isCardOpen: boolean },
): void {
  const { isBarShown, isCardOpen } = covers;
  const height = isBarShown ? BAR_HEIGHT : isCardOpen ? CARD_HEIGHT : 0;
  useEffect(() => adjustPlayer(player, { textInset: height }), [player, height]);
}
