import { useState } from 'react';
import type { RecordingPlatformIds } from '@/models/items';
import type { RecordingPlatform } from '@/models/records/catalogue';
import {
  getRecordingIdsString,
  getRecordingIdsStringByStorage,
} from '@/models/rules/recordingHelpers';
import type { UserData } from '@/state/manager';
import { useStore } from '@/state/store';

/** Where a viewer may record, or has chosen to. */
export type RecordingPlatformFlags = Record<RecordingPlatform, boolean>;

export function getRecPlatformsFromUserData(
  userData: Pick<UserData, 'platforms'> | null | undefined,
): RecordingPlatformFlags {
  const platforms = userData?.platforms ?? [];
  return { iptv: platforms.includes('IPTV'), go: platforms.includes('GO') };
}

/** The text by which a recording is selected and deleted: its ids where the viewer may record. */
export const getRealId = (
  { ids }: { ids: RecordingPlatformIds },
  platforms: RecordingPlatformFlags,
): string =>
  ids.go && ids.iptv ? getRecordingIdsStringByStorage(ids, platforms) : getRecordingIdsString(ids);

/**
 * The platforms that the viewer has ticked, at first all of theirs. User data come anew with each
 * token; only a platform that the viewer has lost by that loses its tick.
 */
export function useChosenPlatforms() {
  const userData = useStore((store) => store.userData);
  const owned = getRecPlatformsFromUserData(userData);
  const [state, setState] = useState({ owned, chosen: owned });

  let { chosen } = state;
  if (state.owned.iptv !== owned.iptv || state.owned.go !== owned.go) {
    const isLost = (platform: RecordingPlatform) => state.owned[platform] && !owned[platform];
    chosen = {
      iptv: chosen.iptv && !isLost('iptv'),
      go: chosen.go && !isLost('go'),
    };
    setState({ owned, chosen });
  }
  const choose = (platform: RecordingPlatform, isChosen: boolean) =>
    setState({ owned, chosen: { ...chosen, [platform]: isChosen } });
  return { owned, chosen, choose };
}
