// After expo-video's VideoModule.swift, VideoPlayer.swift and VideoPlayerObserver.swift. How the
// system's player moves between its states is assumed.
import { Engine, type EngineTools, type Source } from './engine.ts';
import type { Stream } from './stream.ts';

const SECOND = 1000;

export class IosEngine extends Engine {
  /** `DangerousPropertiesStore`: a position that is set while a stream loads is kept for it. */
  private startAt: number | undefined;
  private isReplacing = false;

  constructor(source: Source | null, tools: EngineTools) {
    super(tools);
    if (source) this.later(() => void this.open(source));
  }

  get currentTime(): number {
    return this.position / SECOND;
  }

  set currentTime(seconds: number) {
    if (this.isReplacing) this.startAt = seconds * SECOND;
    else this.later(() => this.move(seconds * SECOND));
  }

  /** A stream that goes on has no length. */
  get duration(): number {
    return this.stream && !this.stream.isOpen ? this.stream.length / SECOND : 0;
  }

  get isLive(): boolean {
    return this.stream?.isOpen ?? false;
  }

  get bufferedPosition(): number {
    if (!this.source) return -1;
    return this.stream ? this.buffered / SECOND : 0;
  }

  protected override async open(source: Source | null): Promise<void> {
    this.isReplacing = source !== null;
    await super.open(source);
  }

  protected clear(): void {
    this.startAt = undefined;
    this.setPlaying(false);
    this.setStatus('idle');
    this.tellTracks();
  }

  protected begin(_stream: Stream): void {
    this.isReplacing = false;
    if (this.startAt !== undefined) this.settle(this.startAt);
    this.startAt = undefined;
    this.tellTracks();
    this.setStatus('readyToPlay');
    this.update();
  }

  /** The player pauses, and stays ready at the end. */
  protected reachEnd(): void {
    this.journal.note('video has ended');
    this.wantsPlay = false;
    this.emit('playToEnd');
    this.setPlaying(false);
  }

  /** The system tells the time only while it passes. */
  protected override tellTime(): void {
    if (this.playing) super.tellTime();
  }
}
