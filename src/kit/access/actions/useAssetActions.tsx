/*
 * Starts playback for an asset and adds that ability to everything `useShared` offers. A trailer
 * goes straight to the player; other assets first pass the Wi-Fi rule, then play as they are or
 * are exchanged for one of their episodes. Each wait is followed by a question to the function
 * from `startPress`, so a press that has been overtaken opens neither player nor dialog.
 */
import { network } from '@/platform/network';
import { useKitNavigation } from '../../clients/kitNavigation';
import { useStore } from '../../clients/store/mobileStore';
import { ASSET_TYPE } from '../../constants/modelEnums';
import { VEBO_DEFAULT_SCREENS as SCREEN } from '../../constants/screens';
import type { Asset } from '../../guards/asset';
import { useAppSettingsData } from '../../settings/AppSettingsData';
import { useErrorModal } from '../dialogs/useErrorModal';
import { WifiConnectionModal } from '../dialogs/WifiConnectionModal';
import { useModalOperations } from '../kitModal/KitModalProvider';
import { startPress } from './latestPress';
import { useShared } from './useShared';

/**
 * A type found neither here nor in `EPISODE_MODES` opens nothing.
 */
const PLAYED_AS_THEY_ARE: readonly string[] = [
  ASSET_TYPE.BROADCAST,
  ASSET_TYPE.MOVIE,
  ASSET_TYPE.CHANNEL,
  ASSET_TYPE.EPISODE,
  ASSET_TYPE.LIVE_EVENT,
  ASSET_TYPE.CLIP,
];

/** The episode that is played for a series or a podcast. */
const EPISODE_MODES: Record<string, string> = {
  [ASSET_TYPE.SERIES]: 'first',
  [ASSET_TYPE.PODCAST_SERIES]: 'latest',
};

const NO_EPISODE = 'A00';

/** What can be done with an asset, from its tile and from the page about it. */
export function useAssetActions() {
  const shared = useShared();
  const navigation = useKitNavigation();
  const { client } = useAppSettingsData();
  const { userData } = useStore();
  const { openModal, closeModal } = useModalOperations();
  const { openErrorModal } = useErrorModal();

  const play = (params: object) => navigation.navigate(SCREEN.PLAYBACK, params);

  // The network is looked at only when the setting demands Wi-Fi. The user's id is compared with
  // undefined, so an id of 0 is still passed on, as "0".
  async function isWifiMissing(): Promise<boolean> {
    const userId = userData?.id ?? undefined;
    const isWifiNeeded = await client.shouldStreamOverWifiOnly(
      userId === undefined ? undefined : String(userId),
    );
    return isWifiNeeded && (await network.getState()).type !== 'wifi';
  }

  /** Rejects when the settings or the episodes can't be had. */
  async function startPlayback(asset?: Asset | null, isStartOver = false): Promise<void> {
    if (!asset) return;
    // Has to come before the first await: it marks this press as the latest and makes earlier ones
    // stale.
    const isStillWanted = startPress(navigation);
    if (asset.isTrailer) {
      play({ asset });
      return;
    }
    const isBlocked = await isWifiMissing();
    if (!isStillWanted()) return;
    if (isBlocked) {
      openModal(
        <WifiConnectionModal
          onClose={closeModal}
          onConfirm={() => navigation.navigate(SCREEN.STREAMING)}
        />,
      );
      return;
    }
    if (PLAYED_AS_THEY_ARE.includes(asset.type)) {
      play({ asset, isStartOver });
      return;
    }
    // A series gives `first` and a podcast series `latest`, which `getEpisodeToWatch` turns into
    // an end of the list.
    const mode = EPISODE_MODES[asset.type];
    if (!mode) return;
    const episode = await shared.fetchEpisodeToReproduce(asset, mode);
    // Fetching the episodes is a second wait, so the earlier answer no longer counts.
    if (!isStillWanted()) return;
    if (episode) play({ asset: episode });
    else openErrorModal(undefined, NO_EPISODE);
  }

  return { ...shared, startPlayback };
}
