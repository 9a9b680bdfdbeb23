/*
 * Picks at most one ads manager for a stream and lets it turn the source into the one to play.
 * Candidates are created and asked in list order, and the first that can load the source is kept
 * in `manager`. `prepare` waits for its answer, while `replace` loads in the background and keeps
 * a manager that can also take the new source.
 */
import type { AdsManager } from './adsManager';
import type { PlayerInstance } from './playerInstance';
import type { PlayerSource, SourceMetadata } from './types';

export type CreateAdsManager = (player: PlayerInstance) => AdsManager;

const NO_METADATA: SourceMetadata = {};
export const metadataOf = (source: PlayerSource | null | undefined): SourceMetadata =>
  source?.metadata ?? NO_METADATA;

/** Who serves the ads of one stream. */
export class StreamAds {
  manager: AdsManager | null = null;
  private readonly player: PlayerInstance;
  private readonly managers: CreateAdsManager[];

  constructor(player: PlayerInstance, managers: CreateAdsManager[]) {
    this.player = player;
    this.managers = managers;
  }

  /**
   * Resolves with the source to play. Fails with its manager: the stream without its ads would be
   * one without their rules.
   */
  async prepare(source: PlayerSource): Promise<PlayerSource> {
    this.end();
    const manager = this.find(source);
    this.manager = manager;
    if (!manager) return source;
    try {
      return await manager.load(source, metadataOf(source));
    } catch (error) {
      // By now `manager` may belong to a newer call, so `drop` unloads the failed one but clears
      // the field only if it still holds it.
      this.drop(manager);
      throw error;
    }
  }

  /** The same stream with another plan of ads. */
  replace(source: PlayerSource): void {
    if (!this.manager?.canLoad(source, metadataOf(source))) {
      this.manager?.unload();
      const manager = this.find(source);
      this.manager = manager;
      manager?.load(source, metadataOf(source)).catch((error) => {
        this.player.logger.warn('Failed to load advertisements', error);
        this.drop(manager);
      });
    }
    // Reached with a kept manager as well, which gets the new details without being loaded again.
    this.manager?.setMetadata(metadataOf(source));
  }

  end(): void {
    this.manager?.unload();
    this.manager = null;
  }

  private find(source: PlayerSource): AdsManager | null {
    for (const create of this.managers) {
      const manager = create(this.player);
      if (manager.canLoad(source, metadataOf(source))) return manager;
    }
    return null;
  }

  private drop(manager: AdsManager): void {
    manager.unload();
    if (manager === this.manager) this.manager = null;
  }
}
