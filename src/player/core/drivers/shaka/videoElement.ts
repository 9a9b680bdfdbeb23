import { millisecondsToSeconds, toWholeMilliseconds } from '@/base/time/units';
import type { EngineEvent, EngineReport } from '../../engineDriver';

/** State of the element that belongs to one stream. */
interface Playback {
  /** The element also reports pauses of its own while a stream is exchanged. */
  isEngaged: boolean;
  hasPlayed: boolean;
  isWaiting: boolean;
  isBuffering: boolean;
  /** Playback got to the end, and nothing has led away from it since. */
  isOver: boolean;
  /** Where the stream begins, until the element gets there with its first picture. */
  getBeginning: (() => number) | null;
  laterSeek?: number;
}

const newPlayback = (): Playback => ({
  isEngaged: false,
  hasPlayed: false,
  isWaiting: true,
  isBuffering: false,
  isOver: false,
  getBeginning: null,
});

/**
 * A browser keeps an element in memory for as long as anything listens to its casting, and an engine
 * that is ended while it loads still adds such listeners. None outlives the signal.
 */
function endListeners(remote: RemotePlayback, signal: AbortSignal): void {
  const add = remote.addEventListener.bind(remote);
  remote.addEventListener = (
    name: string,
    listener: EventListenerOrEventListenerObject,
    options?: boolean | AddEventListenerOptions,
  ) => {
    const known = typeof options === 'object' ? options : { capture: options };
    add(name, listener, { ...known, signal });
  };
}

/** The browser's video element, with its events in the player's terms. */
export class VideoElement {
  readonly video: HTMLVideoElement;
  private readonly report: EngineReport;
  /** Takes all listeners away at once. */
  private readonly life = new AbortController();
  private playback = newPlayback();

  constructor(video: HTMLVideoElement, report: EngineReport) {
    this.video = video;
    this.report = report;
    this.listen();
  }

  get position(): number {
    return this.playback.getBeginning?.() ?? toWholeMilliseconds(this.video.currentTime);
  }

  get hasPlayed(): boolean {
    return this.playback.hasPlayed;
  }

  reset(): void {
    this.playback = newPlayback();
  }

  end(): void {
    this.life.abort();
  }

  holdBeginning(getBeginning: () => number): void {
    this.playback.getBeginning = getBeginning;
  }

  play(): void {
    this.playback.isEngaged = true;
    // From the end on a browser begins anew, also for who was paused and has only sought to it.
    if (this.video.ended && !this.playback.isOver) {
      this.reportEnd();
      return;
    }
    this.video.play().catch((error) => {
      // The browser wants a touch first. The viewer sees the play button and gives it one.
      if (error.name === 'NotAllowedError') this.report({ type: 'paused' });
    });
  }

  seek(position: number): void {
    this.playback.isOver = false;
    // Before the first picture the engine would go to its own beginning again.
    if (this.playback.getBeginning) this.playback.laterSeek = position;
    else this.video.currentTime = millisecondsToSeconds(position);
  }

  setBuffering(isBuffering: boolean): void {
    this.playback.isBuffering = isBuffering;
    this.reportWaiting();
  }

  /** False when the browser has no list of devices. */
  showCastingDevices(): boolean {
    if (!this.video.remote) return false;
    // Rejected when the viewer closes the list or no device is near: nothing to do then.
    this.video.remote.prompt().catch(() => {});
    return true;
  }

  private listen(): void {
    const { video, report } = this;
    const { signal } = this.life;
    const on = (name: keyof HTMLMediaElementEventMap, handle: () => void) =>
      video.addEventListener(name, handle, { signal });
    const pass = (name: keyof HTMLMediaElementEventMap, event: EngineEvent) =>
      on(name, () => report(event));
    pass('timeupdate', { type: 'timeupdate' });
    pass('durationchange', { type: 'durationchange' });
    on('ended', () => {
      // It comes late too: another stream may have begun since.
      if (video.ended) this.reportEnd();
    });
    on('seeked', () => {
      // While another seek is under way, this is the late answer to the one before.
      if (!this.playback.getBeginning && !video.seeking) report({ type: 'seeked' });
    });
    on('loadeddata', () => {
      const { laterSeek } = this.playback;
      this.playback.getBeginning = null;
      this.playback.laterSeek = undefined;
      if (laterSeek !== undefined) this.seek(laterSeek);
    });
    on('playing', () => {
      if (video.paused) return;
      this.playback.hasPlayed = true;
      // An engine that wants a reserve first holds the picture by its rate. Otherwise it may go on
      // calling a picture that moves buffering, and say nothing when it stops.
      if (video.playbackRate > 0) this.setBuffering(false);
      report({ type: 'playing' });
    });
    on('pause', () => {
      // These events come late: the viewer may have pressed play again since.
      if (this.playback.isEngaged && video.paused && !video.ended) report({ type: 'paused' });
    });
    on('waiting', () => this.reportWaiting());
    on('canplay', () => this.reportWaiting());
    let { volume, muted } = video;
    on('volumechange', () => {
      if (video.volume !== volume) report({ type: 'volume' });
      if (video.muted !== muted) report({ type: 'muted' });
      ({ volume, muted } = video);
    });
    const casting = (active: boolean) => () => report({ type: 'casting', active });
    if (!video.remote) return;
    endListeners(video.remote, signal);
    video.remote.addEventListener('connect', casting(true));
    video.remote.addEventListener('disconnect', casting(false));
  }

  private reportEnd(): void {
    this.playback.isOver = true;
    this.report({ type: 'ended' });
  }

  private reportWaiting(): void {
    const { playback, video } = this;
    const isWaiting = playback.isBuffering || video.readyState < video.HAVE_FUTURE_DATA;
    if (isWaiting === playback.isWaiting) return;
    playback.isWaiting = isWaiting;
    this.report({ type: isWaiting ? 'waiting' : 'canplay' });
  }
}
