import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/kit/primitives/Text';
import { isFactorTv } from '@/kit/runtime/flags';
import { getFont } from '@/kit/theme/getFont';
import { useTheme } from '@/kit/theme/ThemeContext';
import type { PlayerInstance } from '../../core/playerInstance';
import { usePlayerUIContext } from '../../overlayState/overlayState';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { classNames, dataTest } from '../../overlayState/webMarks';
import type { ProgramRange } from '../bar/geometry';

/** What all time labels take. */
export interface TimeLabelProps {
  playerInstance: PlayerInstance;
  /** Without a bound the one that the source names counts. */
  programRange?: ProgramRange | null;
  /** "auto": from one hour on, and always when live. */
  showHours?: boolean | 'auto';
  className?: string;
  style?: StyleProp<TextStyle>;
}

/** Of both labels that stand at the right end of the bar. */
export const getEndTestId = ({ live }: PlayerInstance): string =>
  live ? PLAYER_UI_TEST_IDS.PLAYER_LIVE_TIME : PLAYER_UI_TEST_IDS.PLAYER_TOTAL_TIME;

interface TimeProps {
  children: string;
  /** Class and mark by which pages of operators find the label. */
  names: { class: string; test: string };
  testID: string;
  className: string;
  style: StyleProp<TextStyle>;
  /** The theme's font stands over the caller's style, too. */
  keepsFont?: boolean;
}

export function Time({ children, names, testID, className, style, keepsFont }: TimeProps) {
  const { theme } = useTheme();
  const isHidden = usePlayerUIContext()?.state.isVolumeOpened ?? false;
  const font = getFont(theme, isFactorTv ? 'h4' : 'h5');
  return (
    <Text
      testID={testID}
      {...dataTest(names.test)}
      numberOfLines={1}
      style={[
        { color: theme?.color?.textPrimary ?? 'white', letterSpacing: -0.12 },
        font,
        style,
        keepsFont && font,
        { opacity: isHidden ? 0 : 1 },
        classNames(names.class, className),
      ]}
    >
      {children}
    </Text>
  );
}

Time.displayName = 'Time';
