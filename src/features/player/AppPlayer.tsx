import { useStore } from '@/state/store';
import { PlayerContainer } from './screen/PlayerContainer';

/** The player, over every page, for as long as there is something to play. */
export default function AppPlayer() {
  const playerData = useStore((store) => store.playerData);
  return playerData ? <PlayerContainer playerData={playerData} /> : null;
}
