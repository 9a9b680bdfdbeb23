import type { ItemModel } from '@/models/items';
import { useCanSeek } from '../seekState';
import { useTracks } from '../trackChoice';
import type { PlayerHeaderProps } from '../types';

export interface HeaderIcon {
  name: string;
  testID: string;
  onPress?: () => void;
}

/** The programme is on air, and the way back to live would jump over its advertisements. */
function mustBeWatchedThrough(item: ItemModel | undefined): boolean {
  const metadata = item?.getMetaData() as
    | { detail?: { start?: number; end?: number; seekingForbidden?: boolean } }
    | undefined;
  const { start = 0, end = 0, seekingForbidden = false } = metadata?.detail ?? {};
  const now = Date.now();
  return seekingForbidden && start <= now && now <= end;
}

export function useHeaderIcons({
  item,
  streamType,
  playerInstance,
  onInfoPress,
  onTvGuidePress,
  onLanguagePress,
  onLiveTvPress,
}: Omit<PlayerHeaderProps, 'title' | 'onBack'>): HeaderIcon[] {
  const { isBehindLive } = useCanSeek(playerInstance, streamType);
  const { hasAudioChoice, hasTextChoice } = useTracks(playerInstance);
  const isTelevision = streamType === 'LIVE' || streamType === 'ARCHIVE';
  const canGoLive = (streamType === 'ARCHIVE' || isBehindLive) && !mustBeWatchedThrough(item);
  const icons: (HeaderIcon | false | undefined)[] = [
    canGoLive && { name: 'live_tv', testID: 'live_tv_button', onPress: onLiveTvPress },
    item && { name: 'info', testID: 'detail_button', onPress: onInfoPress },
    isTelevision && { name: 'tv_guide', testID: 'player_epg_button', onPress: onTvGuidePress },
    (hasAudioChoice || hasTextChoice) && {
      name: 'subtitles',
      testID: 'subtitles_button',
      onPress: onLanguagePress,
    },
  ];
  return icons.filter((icon) => typeof icon === 'object');
}
