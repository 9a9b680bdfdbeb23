import {
  type CastLoadRequest,
  type CastMediaStatus,
  MediaPlayerState,
  type RemoteMediaClient,
} from './types';

/** The receiver has come to the end of what it was given. */
export const hasFinished = (status: CastMediaStatus | null): boolean =>
  status?.playerState === MediaPlayerState.IDLE && status.idleReason === 'finished';

/** Receivers forget what has ended and refuse to play it again, so "play" gives it to them anew. */
export function createReplay(getStatus: () => CastMediaStatus | null) {
  let given: CastLoadRequest | undefined;
  return (media: RemoteMediaClient): RemoteMediaClient => ({
    ...media,
    loadMedia(request) {
      given = request;
      return media.loadMedia(request);
    },
    play() {
      const status = getStatus();
      const { mediaInfo } = status ?? {};
      // Another phone in the home may have given it something else since.
      const isOther = mediaInfo && mediaInfo.contentId !== given?.mediaInfo.contentId;
      if (!given || isOther || !hasFinished(status)) return media.play();
      const { startTime: _, ...fromStart } = given;
      return media.loadMedia(fromStart);
    },
  });
}
