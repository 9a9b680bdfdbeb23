/*
 * Draws one choice of a settings list: a check mark if it is active, and its text, which sits in a
 * pill on a television. Focus comes either from the row's own focus events or from the `focused`
 * prop, and together with `active` it decides how strongly the row is drawn.
 */
import { useState } from 'react';
import { Interactable } from '@/kit/primitives/Interactable';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { useTheme } from '@/kit/theme/ThemeContext';
import { IconName, StyledIcon } from '../../icons/Icon';
import { dataTest } from '../../overlayState/webMarks';
import { getSettingsStyles } from './settingsStyles';

interface SettingProps {
  /** The one in force. */
  active?: boolean;
  text: string;
  onPress?: () => void;
  first?: boolean;
  last?: boolean;
  focused?: boolean;
  interactable?: boolean;
}

/**
 * At 1 a press does not dim the row, so on a television only focus changes its look.
 */
const PRESSED_OPACITY = isFactorTv ? 1 : 0.2;
const QUIET = 0.6;

export function Setting({
  active = true,
  text,
  onPress,
  first = false,
  last = false,
  focused = false,
  interactable = true,
}: SettingProps) {
  const { theme } = useTheme();
  const styles = getSettingsStyles(theme);
  const [hasFocus, setFocus] = useState(false);
  const isFocused = hasFocus || focused;
  // On a television an active row without focus keeps its check mark, but both mark and text are
  // drawn at 0.6.
  const isStrong = isFactorTv ? isFocused : active;

  const style = [styles.setting, first && styles.first, last && styles.last];
  const label = (
    <Text numberOfLines={1} style={[styles.text, { opacity: isStrong ? 1 : QUIET }]}>
      {text}
    </Text>
  );
  const content = (
    <>
      {active ? (
        <StyledIcon
          name={IconName.check}
          style={[styles.check, { opacity: isFocused ? 1 : QUIET }]}
        />
      ) : null}
      {isFactorTv ? (
        <View style={[styles.pill, isFocused && styles.focusedPill]}>{label}</View>
      ) : (
        label
      )}
    </>
  );
  // A plain view reports no focus and no presses, so here `onPress` goes unused and only `focused`
  // can highlight the row.
  if (!interactable) {
    return (
      <View {...dataTest('Setting')} style={style}>
        {content}
      </View>
    );
  }
  return (
    <Interactable
      {...dataTest('Setting')}
      accessibilityRole="radio"
      aria-checked={active}
      activeOpacity={PRESSED_OPACITY}
      onPress={onPress}
      onFocus={() => setFocus(true)}
      onBlur={() => setFocus(false)}
      style={style}
    >
      {content}
    </Interactable>
  );
}
