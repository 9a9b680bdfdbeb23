/*
 * Decides which icons the header offers, and in which order. It combines the item and the kind of
 * stream with what the player tells of its live position and its tracks, lists one candidate per
 * icon and drops those whose condition fails.
 */
import { type ItemModel, ProgramModel } from '@/models/items';
import { useCanSeek } from '../seekState';
import { useTracks } from '../trackChoice';
import type { PlayerHeaderProps } from '../types';

export interface HeaderIcon {
  name: string;
  /**
   * Also the React key in the header, so no two icons may share it.
   */
  testID: string;
  onPress?: () => void;
}

/**
 * Anything but a programme, a missing item included, counts as free to seek.
 */
const isSeekingForbidden = (item: ItemModel | undefined): boolean =>
  item instanceof ProgramModel && item.isSeekingForbidden() === true;

export function useHeaderIcons({
  item,
  streamType,
  playerInstance,
  onInfoPress,
  onTvGuidePress,
  onLanguagePress,
  onLiveTvPress,
}: Omit<PlayerHeaderProps, 'title' | 'onBack'>): HeaderIcon[] {
  const { isBehindLive, mayBeOnAir } = useCanSeek(playerInstance, streamType);
  const { hasAudioChoice, hasTextChoice } = useTracks(playerInstance);
  const isTelevision = streamType === 'LIVE' || streamType === 'ARCHIVE';
  // From a programme on air that would jump over its advertisements.
  const mustBeWatched = mayBeOnAir && isSeekingForbidden(item);
  // For an archive stream the way to live is open at once, for others only when they are behind
  // it. A programme that forbids seeking closes it only while mayBeOnAir holds.
  const canGoLive = (streamType === 'ARCHIVE' || isBehindLive) && !mustBeWatched;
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
