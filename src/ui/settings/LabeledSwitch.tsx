import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Switch, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { isWebBased } from '@/kit/runtime/buildValues';
import { Hr } from '../widgets/Hr';

interface LabeledSwitchProps {
  value: boolean;
  label: string;
  /**
   * Gets the new position. While the promise that it may return is pending, the switch shows that
   * position; after that it shows `value`, so a setting that wasn't saved switches back.
   */
  onValueChange?: (value: boolean) => unknown;
  /** Without the line that parts it from what stands above. */
  isPlain?: boolean;
  /** Shows a position that something else decides. */
  isDisabled?: boolean;
  testID?: string;
}

const styles = StyleSheet.create({
  block: { width: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 54,
    paddingHorizontal: 6,
  },
  disabled: { opacity: 0.5 },
  labelArea: { flex: 1, paddingVertical: 15, paddingRight: 20 },
  label: { fontFamily: Theme.regularFont, fontSize: 20, color: Theme.primaryTextColor },
});

const TRACK_COLOR = { true: Theme.switchTrueColor, false: Theme.switchFalseColor };
const THUMB_COLOR = '#FFFFFF';
// Browsers have a size and a second thumb colour that phones don't know.
const BROWSER_SWITCH = isWebBased
  ? { activeThumbColor: THUMB_COLOR, style: { width: 52, height: 30 } }
  : {};

export function LabeledSwitch({
  value,
  label,
  onValueChange,
  isPlain,
  isDisabled,
  testID,
}: LabeledSwitchProps) {
  const [awaited, setAwaited] = useState<boolean | null>(null);
  const lastPress = useRef(0);
  const position = awaited ?? value;

  async function flip() {
    const press = ++lastPress.current;
    setAwaited(!position);
    const save = async () => onValueChange?.(!position);
    await save().finally(() => {
      if (press === lastPress.current) setAwaited(null);
    });
  }
  return (
    <View style={styles.block}>
      {isPlain ? null : <Hr />}
      <View style={[styles.row, isDisabled && styles.disabled]}>
        <Pressable onPress={flip} disabled={isDisabled} tabIndex={-1} style={styles.labelArea}>
          <Text numberOfLines={2} style={styles.label}>
            {label}
          </Text>
        </Pressable>
        <Switch
          {...BROWSER_SWITCH}
          value={position}
          disabled={isDisabled}
          onValueChange={flip}
          testID={testID}
          accessibilityLabel={label}
          trackColor={TRACK_COLOR}
          thumbColor={THUMB_COLOR}
          ios_backgroundColor={Theme.switchFalseColor}
        />
      </View>
    </View>
  );
}
