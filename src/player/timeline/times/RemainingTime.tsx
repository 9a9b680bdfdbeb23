import { useAutoUpdate } from '../../hooks/useAutoUpdate';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import { getRemainingText } from './labelTexts';
import { getEndTestId, Time, type TimeLabelProps } from './Time';
import { useLiveText } from './useLiveText';

const NAMES = { class: 'RemainingTime', test: 'RemainingTime-Time' };
const addMinus = (text: string) => `- ${text}`;

interface RemainingTimeProps extends TimeLabelProps {
  /** Not asked for an empty text. */
  formatString?: (text: string) => string;
}

/** Right of the seek bar: what is left, or the badge at the live edge. */
export function RemainingTime({
  playerInstance,
  programRange = null,
  showHours = true,
  className = '',
  style = null,
  formatString = addMinus,
}: RemainingTimeProps) {
  // The player changes without React knowing, so nothing read from it may be kept.
  'use no memo';
  const getText = useLiveText();
  usePlayerTimes(playerInstance);
  // The live edge moves on while a paused player stands.
  useAutoUpdate(playerInstance.live);
  const text = getText(getRemainingText({ playerInstance, programRange, showHours }));
  return (
    <Time names={NAMES} testID={getEndTestId(playerInstance)} className={className} style={style}>
      {text && formatString(text)}
    </Time>
  );
}

RemainingTime.displayName = 'RemainingTime';
