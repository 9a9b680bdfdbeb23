import type { Asset } from '@/kit/guards/asset';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerEpgData, PlayerSeriesData } from '../data/types';
import type { SettingName } from '../overlayState/overlayState';

/** What every modal over the picture is given; each takes what it needs. */
export interface PlayerModalProps {
  playerInstance: PlayerInstance;
  seriesData?: PlayerSeriesData | null;
  epgData?: PlayerEpgData;
  relatedItems?: Asset[];
  /** Section of the settings modal. */
  setting?: SettingName;
}
