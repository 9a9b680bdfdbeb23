import { useAutoUpdate } from '../../hooks/useAutoUpdate';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import { getDurationText } from './labelTexts';
import { getEndTestId, Time, type TimeLabelProps } from './Time';
import { useLiveText } from './useLiveText';

const NAMES = { class: 'Duration', test: 'Duration-Time' };

interface DurationProps extends TimeLabelProps {
  /** The live badge stands in for the end of a programme that is not known. */
  showIsLive?: boolean;
}

/** Right of the seek bar: the length, or when the programme on air ends. */
export function Duration({
  playerInstance,
  programRange = null,
  showHours = true,
  className = '',
  style = null,
  showIsLive = true,
}: DurationProps) {
  // The player changes without React knowing, so nothing read from it may be kept.
  'use no memo';
  const getText = useLiveText();
  usePlayerTimes(playerInstance);
  useAutoUpdate(playerInstance.live);
  return (
    <Time names={NAMES} testID={getEndTestId(playerInstance)} className={className} style={style}>
      {getText(getDurationText({ playerInstance, programRange, showHours }, showIsLive))}
    </Time>
  );
}

Duration.displayName = 'Duration';
