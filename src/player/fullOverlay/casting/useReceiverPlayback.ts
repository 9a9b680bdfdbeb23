import { logError } from '@/kit/runtime/log';
import { hasFinished } from '@/platform/googleCast/replay';
import { MediaPlayerState } from '@/platform/googleCast/types';
import { useCastSnapshot, useGoogleCast } from './googleCast';

/** Pauses what the receiver plays, lets it go on, and begins anew after its end. */
export function useReceiverPlayback() {
  const client = useGoogleCast();
  const state = useCastSnapshot(({ mediaStatus }) => mediaStatus?.playerState);
  const isOver = useCastSnapshot(({ mediaStatus }) => hasFinished(mediaStatus));
  const isPlaying = state === MediaPlayerState.PLAYING;
  const toggle = () => {
    const media = client?.getRemoteMediaClient();
    (isPlaying ? media?.pause() : media?.play())?.catch(logError);
  };
  const isLoaded = isOver || (Boolean(state) && state !== MediaPlayerState.IDLE);
  return { isPlaying, isLoaded, toggle };
}
