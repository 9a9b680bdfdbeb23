import { PlayerUIContainer } from '../overlayState/PlayerUIContainer';
import { type PlayerUIProps, RegularUI } from './RegularUI';

/** The complete overlay of one player, with a state of its own. */
export const PlayerUI = (props: PlayerUIProps) => (
  <PlayerUIContainer>
    <RegularUI {...props} />
  </PlayerUIContainer>
);

PlayerUI.displayName = 'PlayerUI';
