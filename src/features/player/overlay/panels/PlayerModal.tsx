import { type ComponentType, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PlayerModalType, PlayerPanelsContext } from '@/shared/player';
import type { PlayerModalProps } from '../types';
import { BingeWatchingModal } from './BingeWatchingModal';
import { DetailModal } from './DetailModal';
import { MiniEpg } from './MiniEpg';
import { SettingsModal } from './SettingsModal';
import { AudioModal, LanguageModal, SubtitlesModal } from './trackPanels';
import { usePanelExit } from './usePanelExit';

/** The player's own panels; other features bring theirs through the context. */
const PANELS: { readonly [Type in PlayerModalType]?: ComponentType<PlayerModalProps> } = {
  settings: SettingsModal,
  detail: DetailModal,
  subtitles: SubtitlesModal,
  audiotracks: AudioModal,
  language: LanguageModal,
  miniEpg: MiniEpg,
  bingeWatching: BingeWatchingModal,
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, pointerEvents: 'box-none' },
});

const Opened = ({ onClose, children }: { onClose: () => void; children: ReactNode }) => (
  <View ref={usePanelExit(onClose)} testID="player_panel" style={styles.layer}>
    {children}
  </View>
);

/** The one panel that lies over the picture. It is made anew each time that it opens. */
export function PlayerModal(props: PlayerModalProps) {
  const { type } = props;
  const panels = use(PlayerPanelsContext);
  const Panel = type && (panels[type]?.component ?? PANELS[type]);
  if (!Panel) return null;
  // Nobody has opened what comes by itself, and the way back leads out of the player.
  if (type === 'bingeWatching') {
    return (
      <View testID="player_panel" style={styles.layer}>
        <Panel {...props} />
      </View>
    );
  }
  return (
    <Opened key={type} onClose={() => props.onClose()}>
      <Panel {...props} />
    </Opened>
  );
}
