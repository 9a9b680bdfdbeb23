/*
 * Builds the rows of the settings pages. `Line` lays out a title, an optional note and a control
 * at the end; `SwitchLine` and `MinutesLine` fill that place with a toggle and a slider. Both are
 * controlled: they show the value they are given and report a change, so the caller has to pass
 * the new value back.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Slider } from '@/kit/controls/slider/Slider';
import Toggle from '@/kit/controls/toggle';
import { Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { getPageStyles } from '../parts/pageStyles';

/**
 * In minutes. A larger value from the configuration would still be printed in the note, though the
 * slider ends here.
 */
const LONGEST_WINDOW = 10;

const styles = StyleSheet.create({ slider: { flex: 1, minWidth: 140, height: 40 } });

interface LineProps {
  title: string;
  note?: string;
  children?: ReactNode;
}

export function Line({ title, note, children }: LineProps) {
  const sheet = getPageStyles(useTheme().theme);
  return (
    <View style={sheet.line}>
      <View style={sheet.lineTexts}>
        <Text style={sheet.name}>{title}</Text>
        {note ? <Text style={sheet.note}>{note}</Text> : null}
      </View>
      {children}
    </View>
  );
}

/**
 * The toggle takes the place of the children, so callers may not pass any.
 */
interface SwitchLineProps extends Omit<LineProps, 'children'> {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/**
 * The title is also the toggle's accessibility label, as the text beside it is a separate element.
 */
export function SwitchLine({ title, note, isOn, onChange }: SwitchLineProps) {
  const { color } = readTheme(useTheme().theme);
  return (
    <Line title={title} note={note}>
      <Toggle
        value={isOn}
        onValueChange={onChange}
        accessibilityLabel={title}
        trackColor={{ true: color.primary1, false: color.contrast4 }}
        thumbColor={color.lighter1}
        {...{ activeThumbColor: color.lighter1 }}
      />
    </Line>
  );
}

interface MinutesLineProps {
  title: string;
  minutes: number;
  onChange: (minutes: number) => void;
}

/**
 * Reports when the slide ends and not on the way, so a caller that stores each change does so once
 * per slide. The note prints the `minutes` it was given and therefore changes only after the
 * caller has passed the new value back.
 */
export function MinutesLine({ title, minutes, onChange }: MinutesLineProps) {
  const { t } = useTranslation();
  const { color } = readTheme(useTheme().theme);
  return (
    <Line title={title} note={`${minutes} ${t('date.min')}`}>
      <View style={styles.slider}>
        <Slider
          value={minutes}
          minimumValue={1}
          maximumValue={LONGEST_WINDOW}
          step={1}
          minimumTrackTintColor={color.primary1}
          thumbTintColor={color.lighter1}
          onSlidingComplete={onChange}
          accessibilityLabel={title}
        />
      </View>
    </Line>
  );
}
