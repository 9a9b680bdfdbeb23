import { logError } from '@/kit/runtime/log';
import { MediaPlayerState } from '@/platform/googleCast/types';
import { useCastSnapshot, useGoogleCast } from './googleCast';

/** Pauses what the receiver plays, and lets it go on. */
export function useReceiverPlayback() {
  const client = useGoogleCast();
  const state = useCastSnapshot(({ mediaStatus }) => mediaStatus?.playerState);
  const isPlaying = state === MediaPlayerState.PLAYING;
  const toggle = () => {
    const media = client?.getRemoteMediaClient();
    (isPlaying ? media?.pause() : media?.play())?.catch(logError);
  };
  return { isPlaying, isLoaded: Boolean(state) && state !== MediaPlayerState.IDLE, toggle };
}
