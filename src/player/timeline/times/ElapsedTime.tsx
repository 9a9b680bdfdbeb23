import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { getElapsedText } from './labelTexts';
import { Time, type TimeLabelProps } from './Time';

const NAMES = { class: 'ElapsedTime-Time', test: PLAYER_UI_TEST_IDS.CURRENT_TIME };

/** Left of the seek bar: the position, or when the programme on air began. */
export function ElapsedTime({
  playerInstance,
  programRange = null,
  showHours = true,
  className = '',
  style = null,
}: TimeLabelProps) {
  // The player changes without React knowing, so nothing read from it may be kept.
  'use no memo';
  usePlayerTimes(playerInstance);
  return (
    <Time names={NAMES} testID="elapsed_time" className={className} style={style} keepsFont>
      {getElapsedText({ playerInstance, programRange, showHours })}
    </Time>
  );
}

ElapsedTime.displayName = 'ElapsedTime';
