import { useIsCastConnected } from '../../data/castConnection';
import { ChromecastStartCasting } from './ChromecastStartCasting';
import { ChromecastStopCasting } from './ChromecastStopCasting';

/** Chooses a receiver, or steers the one that plays. */
export const DefaultCastDialog = (props: object) =>
  useIsCastConnected() ? (
    <ChromecastStopCasting {...props} />
  ) : (
    <ChromecastStartCasting {...props} />
  );
