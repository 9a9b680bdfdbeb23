import { useState } from 'react';
import { ACTION, EventBus } from '@/base/eventBus';
import type { PlayerInstance } from '@/player/core';
import { useEventListener } from '@/player/hooks/useEventListener';
import { shouldHaveContinueWatching } from '../rules/continueWatching';
import { getProgramTimes } from '../rules/playerHelpers';
import type { PlayerSession } from '../session/types';
import { createProgressReporter, type PlayedTimes } from './progressReporter';
import { sendEvent } from './watchEvents';

/** On a live stream the place in the programme is told by the clock, not by the stream's window. */
function getPlayedTimes({ item, stream }: PlayerSession, player: PlayerInstance): PlayedTimes {
  const { currentTime: position, duration } = player;
  const program = getProgramTimes(item);
  if (stream.streamType !== 'LIVE' || !program) return { position, duration };
  const instant = player.getUTCTimestamp(position)?.getTime() ?? Date.now();
  return { position: instant - program.start, duration: program.end - program.start };
}

/** Tells the app and the middleware how far the item of the session was played. */
export function usePlaybackReports(session: PlayerSession, player: PlayerInstance | null) {
  const [reporter] = useState(() => createProgressReporter(sendEvent));
  const { item, playerData, stream } = session;
  const { offline, isTrailer } = playerData;
  const isOwnPlayback = !offline && !isTrailer;
  // The picture of a live channel is behind the clock: it goes on when its programme has ended there.
  const isReported = () =>
    stream.streamType !== 'LIVE' && shouldHaveContinueWatching(item, offline, isTrailer);

  const reportPause = () => {
    if (player?.isMetadataLoaded && isOwnPlayback) {
      reporter.onPause(item, getPlayedTimes(session, player));
    }
  };

  useEventListener(
    'timeupdate',
    ({ currentTime }) => {
      if (!player) return;
      const { paused, duration, bufferedRanges } = player;
      EventBus.dispatch(ACTION.ON_VIDEO_PROGRESS, {
        isPaused: paused,
        progressData: { currentTime, playableDuration: bufferedRanges[0]?.end ?? 0 },
        duration,
      });
      if (isReported()) reporter.onProgress(item, { position: currentTime, duration });
    },
    player,
  );
  useEventListener('seeking', () => (isReported() ? reporter.onVideoSeek() : undefined), player);
  useEventListener('pause', reportPause, player);
  useEventListener('ended', () => (isReported() ? reporter.onEnded(item) : undefined), player);

  return {
    /** For who leaves by the arrow on the screen. Films are known by their last report. */
    reportLeaving: () => {
      if (getProgramTimes(item)) reportPause();
    },
  };
}
