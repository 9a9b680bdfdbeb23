import {
  createVideoPlayer,
  type TimeUpdateEventPayload,
  type VideoPlayer,
  type VideoPlayerStatus,
  type VideoSource,
} from 'expo-video';
import { engineFailure } from './engineFailure';

/** Seconds between two reports of the position. */
const POSITION_INTERVAL = 0.25;

export interface EngineListener {
  onStatus: (status: VideoPlayerStatus) => void;
  onPlaying: (isPlaying: boolean) => void;
  onTime: (update: TimeUpdateEventPayload) => void;
  onEnd: () => void;
  /** Other tracks are chosen, or shown. */
  onTracks: () => void;
  /** iOS learns which tracks there are long after it could play. */
  onNewTracks: () => void;
  onCasting: (isActive: boolean) => void;
}

/**
 * One native player with one source. None gets a second one: iOS may drop the new source for the
 * old one, Android reports an end as long as it has none, and both still tell of the old one.
 */
export class ExpoEngine {
  readonly player: VideoPlayer;
  /** Rejects when the source can't be played; resolves also when the engine is released. */
  readonly ready: Promise<void>;
  /** As the events say: iOS sends them before its own properties change. */
  status: VideoPlayerStatus = 'loading';
  isPlaying = false;
  hasEnded = false;
  private hasBegun = false;
  private readonly subscriptions: { remove(): void }[];
  private settle: { resolve: () => void; reject: (error: Error) => void } | undefined;

  constructor(source: VideoSource, createListener: (engine: ExpoEngine) => EngineListener) {
    this.player = createVideoPlayer(source);
    this.player.timeUpdateEventInterval = POSITION_INTERVAL;
    this.ready = new Promise((resolve, reject) => {
      this.settle = { resolve, reject };
    });
    // Whoever waits hears of it; a failure that comes before anybody does is none of its own.
    this.ready.catch(() => {});
    this.subscriptions = this.listen(createListener(this));
  }

  release(): void {
    for (const subscription of this.subscriptions) subscription.remove();
    this.settle?.resolve();
    this.player.release();
  }

  private listen(listener: EngineListener) {
    const { player } = this;
    return [
      player.addListener('statusChange', ({ status }) => {
        this.status = status;
        if (status === 'readyToPlay') {
          this.hasBegun = true;
          this.settle?.resolve();
        }
        if (status === 'error') this.settle?.reject(engineFailure());
        listener.onStatus(status);
      }),
      player.addListener('playingChange', ({ isPlaying }) => {
        this.isPlaying = isPlaying;
        listener.onPlaying(isPlaying);
      }),
      player.addListener('playToEnd', () => {
        // Android tells it also of an engine with nothing to play, and again with each change there.
        if (this.hasEnded || !this.hasBegun) return;
        this.hasEnded = true;
        listener.onEnd();
      }),
      player.addListener('timeUpdate', listener.onTime),
      player.addListener('sourceLoad', listener.onNewTracks),
      player.addListener('availableSubtitleTracksChange', listener.onNewTracks),
      player.addListener('availableAudioTracksChange', listener.onNewTracks),
      player.addListener('subtitleTrackChange', listener.onTracks),
      player.addListener('audioTrackChange', listener.onTracks),
      player.addListener('videoTrackChange', listener.onTracks),
      player.addListener('isExternalPlaybackActiveChange', ({ isExternalPlaybackActive }) =>
        listener.onCasting(isExternalPlaybackActive),
      ),
    ];
  }
}
