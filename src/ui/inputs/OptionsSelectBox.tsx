/*
 * Draws a radio group whose chosen row is set by the caller through `selected`; the state kept
 * here only concerns which row is waiting for an answer. A press goes to `choose`, which calls
 * `onChange` and, if a promise comes back, shows a spinner in that row while it is pending. The
 * tick moves only when the caller passes a new `selected`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontStyles, Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { ActivityIndicator } from '../widgets/ActivityIndicator';
import { Hr } from '../widgets/Hr';

interface SelectOption<Id extends string | number = string | number> {
  id: Id;
  label: string;
  value?: unknown;
}

interface OptionsSelectBoxProps<Id extends string | number> {
  heading: string;
  items: readonly SelectOption<Id>[];
  selected?: Id | null;
  /** While the promise that it may return is pending, the option shows that it is being saved. */
  onChange: (id: Id) => unknown;
  testID?: string;
  /** Labels come translated and are shown as they are, with or without it. */
  localeLabels?: boolean;
}

const styles = StyleSheet.create({
  heading: { paddingVertical: 14, paddingHorizontal: 6 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 6,
    paddingVertical: 12,
  },
  label: {
    flexShrink: 1,
    paddingRight: Theme.BU,
    fontFamily: Theme.regularFont,
    color: Theme.primaryTextColor,
    fontSize: 20,
  },
  mark: { width: 22, height: 22 },
});

/** Options under a heading, one of them chosen. */
export function OptionsSelectBox<Id extends string | number>({
  heading,
  items,
  selected,
  onChange,
  testID,
}: OptionsSelectBoxProps<Id>) {
  const [awaited, setAwaited] = useState<Id | null>(null);
  // Numbers the presses, so that an answer can tell whether it belongs to the latest one. It is a
  // ref because pending calls from earlier renders must see the current count, and a new count
  // needs no render.
  const lastPress = useRef(0);

  async function choose(id: Id) {
    const press = ++lastPress.current;
    const answer = onChange(id);
    // Only a real `Promise` brings up the spinner; any other return value counts as done at once.
    if (!(answer instanceof Promise)) return;
    setAwaited(id);
    await answer.finally(() => {
      // Press one option (1) and then another (2), both pending: when 1 settles first, 1 is not 2,
      // so the spinner stays on the second row until 2 settles.
      if (press === lastPress.current) setAwaited(null);
    });
  }
  return (
    <View testID={testID} accessibilityRole="radiogroup" accessibilityLabel={heading}>
      <Text accessibilityRole="header" style={[fontStyles.settingsHeading, styles.heading]}>
        {heading}
      </Text>
      <Hr />
      {items.map(({ id, label }) => (
        <View key={id}>
          <PressArea
            accessibilityRole="radio"
            aria-checked={id === selected}
            onPress={() => void choose(id)}
            style={styles.row}
            hoverStyle={hoverStyles.row}
          >
            <Text style={styles.label}>{label}</Text>
            <View style={styles.mark}>
              {id === awaited ? (
                <ActivityIndicator size="small" />
              ) : id === selected ? (
                <Icon name="checkmark" style={styles.mark} />
              ) : null}
            </View>
          </PressArea>
          <Hr />
        </View>
      ))}
    </View>
  );
}
