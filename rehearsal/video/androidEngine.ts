// After expo-video's VideoModule.kt and VideoPlayer.kt. What Media3 does below them is assumed:
// an empty list that is prepared ends at once, and a live stream counts from a window that moves.
import { Engine, type EngineTools, type Source } from './engine.ts';
import type { Stream } from './stream.ts';

const SECOND = 1000;

export class AndroidEngine extends Engine {
  private length = 0;
  isLive = false;

  constructor(source: Source | null, tools: EngineTools) {
    super(tools);
    this.later(() => void this.open(source));
  }

  /** By how much the window has moved on since the stream was read. */
  private get shift(): number {
    const { isLive = false, segment = 0, readAt = 0 } = this.stream ?? {};
    if (!isLive || segment === 0) return 0;
    return Math.floor((performance.now() - readAt) / segment) * segment;
  }

  get duration(): number {
    return this.length;
  }

  get currentTime(): number {
    return (this.position - this.shift) / SECOND;
  }

  set currentTime(seconds: number) {
    this.later(() => this.move(seconds * SECOND + this.shift));
  }

  get bufferedPosition(): number {
    if (!this.source) return -1;
    return this.status === 'loading' ? 0 : (this.buffered - this.shift) / SECOND;
  }

  protected clear(): void {
    this.forget();
    this.finish();
  }

  protected begin(stream: Stream): void {
    this.length = stream.length / SECOND;
    this.isLive = stream.isOpen;
    this.tellTracks();
    this.setStatus('readyToPlay');
    this.update();
  }

  protected reachEnd(): void {
    this.finish();
  }

  override fail(): void {
    this.forget();
    super.fail();
  }

  /** `resetPlaybackInfo` */
  private forget(): void {
    this.length = 0;
    this.isLive = false;
  }

  /** `setStatus` with the player's state ENDED. */
  private finish(): void {
    this.journal.note('video has ended');
    this.emit('playToEnd');
    this.setStatus('idle');
    this.setPlaying(false);
  }
}
