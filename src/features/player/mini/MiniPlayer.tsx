import { StyleSheet } from 'react-native';
import type { ItemModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { getAssetTitle } from '@/models/rules/assetHelpers';
import type { PlayerInstance } from '@/player/core';
import { usePlayerStatus } from '../overlay/playerStatus';
import { MiniPlayerDetail } from './MiniPlayerDetail';

interface MiniPlayerProps {
  item: ItemModel;
  player: PlayerInstance | null;
  onPlay: () => void;
  onClose: () => void;
}

const styles = StyleSheet.create({ detail: { flex: 5 } });

/** What the small player tells beside its picture. */
export function MiniPlayer({ item, player, onPlay, onClose }: MiniPlayerProps) {
  const { isPaused } = usePlayerStatus(player);
  return (
    <MiniPlayerDetail
      title={getAssetTitle(item, TITLE_FORMATS.TITLE_NUMBERING_EPISODE)}
      subtitle={item.getMetaData().getChannelName() ?? ''}
      isPaused={isPaused}
      onPlayPausePress={isPaused ? onPlay : () => player?.pause()}
      onClose={onClose}
      style={styles.detail}
    />
  );
}
