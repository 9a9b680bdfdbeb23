/*
 * Draws one step button of the date and time picker, labelled by the step it stands for. It
 * doesn't change the value itself: it passes the press on and keeps only whether it has the focus,
 * for its border. Focus and blur also go to the parent.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type GestureResponderEvent,
  StyleSheet,
  type TouchableOpacityInstance,
} from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import { Text } from '../../primitives/Text';
import { isWebBased } from '../../runtime/buildValues';
import { TIME_DIFFS } from './constants';
import { useValueStyle } from './useValueStyle';

export interface ArrowProps {
  onPress: (event: GestureResponderEvent) => void;
  onFocus: () => void;
  onBlur: () => void;
  /** One of `TIME_DIFFS`. */
  diff: number;
  /** The focus begins here. */
  hasTVPreferredFocus?: boolean;
}

/**
 * Translation keys, looked up by the step's number. A new step in TIME_DIFFS needs an entry here,
 * or its arrow has no label.
 */
const KEYS = new Map<number, string>([
  [TIME_DIFFS.P_YEAR, '+Y'],
  [TIME_DIFFS.M_YEAR, '-Y'],
  [TIME_DIFFS.P_MONTH, '+M'],
  [TIME_DIFFS.M_MONTH, '-M'],
  [TIME_DIFFS.P_DAY, '+D'],
  [TIME_DIFFS.M_DAY, '-D'],
  [TIME_DIFFS.P_HOUR, '+h'],
  [TIME_DIFFS.M_HOUR, '-h'],
  [TIME_DIFFS.P_MINUTE, '+m'],
  [TIME_DIFFS.M_MINUTE, '-m'],
]);

const styles = StyleSheet.create({
  arrow: { margin: 10, borderStyle: 'solid', borderWidth: 2, borderColor: '#000000' },
  focused: { borderColor: '#b91e2d' },
});

/** Changes the value by one step. */
export function Arrow({ onPress, onFocus, onBlur, diff, hasTVPreferredFocus }: ArrowProps) {
  const area = useRef<TouchableOpacityInstance>(null);
  const { t } = useTranslation('vebo-datetimepicker');
  const textStyle = useValueStyle();
  const [isFocused, setFocused] = useState(false);
  const key = KEYS.get(diff);
  // Runs after mounting, when the ref is filled, and again only if the flag changes. Other
  // renders, such as those after a press, therefore don't pull the focus back.
  useEffect(() => {
    // Browsers that play a television know no preferred focus.
    if (hasTVPreferredFocus && isWebBased) area.current?.focus();
  }, [hasTVPreferredFocus]);
  return (
    <Interactable
      ref={area}
      hasTVPreferredFocus={hasTVPreferredFocus}
      onPress={onPress}
      onFocus={() => {
        setFocused(true);
        onFocus();
      }}
      onBlur={() => {
        setFocused(false);
        onBlur();
      }}
      style={[styles.arrow, isFocused && styles.focused]}
    >
      <Text style={textStyle}>{key && t(key)}</Text>
    </Interactable>
  );
}
