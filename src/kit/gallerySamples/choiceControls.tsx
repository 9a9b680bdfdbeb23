/*
 * Supplies gallery sections for controls that choose a value: pickers, menus, date and time,
 * sliders and toggles. Each sample component holds the chosen value in its own state and hands it
 * back to the control, so a change travels from the control's callback through the state into the
 * next render. Where one sample draws several controls, they share that state and move together.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DateTimePicker } from '../controls/dateTimePicker/DateTimePicker';
import { TvDateTimePicker } from '../controls/dateTimePicker/TvDateTimePicker';
import { DropdownMenu } from '../controls/dropdownMenu/DropdownMenu';
import ModalPicker from '../controls/modalPicker';
import { getSeasonPickerStyles } from '../controls/modalPicker/seasonPickerStyles';
import { KitPicker } from '../controls/picker/KitPicker';
import { Slider } from '../controls/slider/Slider';
import { TvSlider } from '../controls/slider/TvSlider';
import Toggle from '../controls/toggle';
import { Text, View } from '../primitives';
import { useTheme } from '../theme';
import { Column, type GallerySection, Row } from './frames';

const styles = StyleSheet.create({
  light: { color: '#EBEBEB' },
  field: { minWidth: 200, padding: 12, borderRadius: 8, backgroundColor: '#333333' },
  picker: { width: 220 },
  slider: { width: 255 },
  tvSlider: { width: 255, marginHorizontal: 40, marginVertical: 12 },
  menuHolder: { width: 260, height: 260 },
});

/**
 * The value is the label in lower case, so "Drama" is stored as "drama".
 */
const GENRES = ['All', 'Drama', 'Comedy', 'Documentary', 'Children'].map((label) => ({
  label,
  value: label.toLowerCase(),
}));
/**
 * Values count from 0 and labels from 1: "Language 1" has the value 0, so a test for a chosen
 * value must not treat 0 as nothing.
 */
const LANGUAGES = Array.from({ length: 20 }, (_, index) => ({
  label: `Language ${index + 1}`,
  value: index,
}));

/**
 * Callers pass any input of KitPicker but the callback, which the sample supplies. The state's
 * value stands after the spread and so wins over a selectedValue from outside; children, as in the
 * last picker of the section, arrive through the same spread.
 */
function PickerSample(inputs: Omit<ComponentProps<typeof KitPicker>, 'onValueChange'>) {
  // Strings and numbers are both allowed because GENRES has text values and LANGUAGES has numbers.
  const [value, setValue] = useState<string | number>('');
  return (
    <View style={styles.picker}>
      <KitPicker {...inputs} selectedValue={value} onValueChange={setValue} />
    </View>
  );
}

/**
 * The state keeps an index while the picker is given the chosen text, so names[season] translates
 * between them: index 2 gives "Season 3". The cast to number relies on returnIndex; without it the
 * index type would no longer hold.
 */
function SeasonSample({ count }: { count: number }) {
  const [season, setSeason] = useState(0);
  const { theme } = useTheme();
  const { pickerContainer, pickerText } = getSeasonPickerStyles(theme);
  const names = Array.from({ length: count }, (_, index) => `Season ${index + 1}`);
  return (
    <ModalPicker
      options={names}
      selectedValue={names[season]}
      returnIndex
      onValueChange={(index) => setSeason(index as number)}
      additionalContainerStyles={pickerContainer}
      additionalTextStyles={pickerText}
      iconSize={20}
    />
  );
}

/**
 * All four pickers show one date, so setting the time in one also changes what the others display.
 */
function DateSample() {
  // The initialiser is a function so that the current time is read at mount and not again on each
  // render.
  const [date, setDate] = useState(() => new Date());
  const inputs = {
    value: date,
    // The date comes as the second argument; the event before it is of no use here.
    onChange: (_event: unknown, next: Date) => setDate(next),
    style: styles.field,
  };
  return (
    <Column>
      <Row>
        <DateTimePicker {...inputs} />
        <DateTimePicker {...inputs} mode={DateTimePicker.TIME} />
      </Row>
      <TvDateTimePicker {...inputs} />
      <TvDateTimePicker {...inputs} mode={TvDateTimePicker.TIME} />
    </Column>
  );
}

/**
 * The three sliders share one volume, so the disabled one follows the other two although it can't
 * be moved itself.
 */
function SliderSample() {
  const [volume, setVolume] = useState(40);
  // The start value of 40 lies on the grid of 0, 5, 10 up to 100; a new start value should be a
  // multiple of the step too.
  const inputs = {
    minimumValue: 0,
    maximumValue: 100,
    step: 5,
    value: volume,
    onValueChange: setVolume,
  };
  return (
    <Column>
      <Text style={styles.light}>{`Volume ${volume}`}</Text>
      <Slider
        {...inputs}
        style={styles.slider}
        accessibilityLabel="Volume"
        minimumTrackTintColor="#E20074"
        maximumTrackTintColor="#6C6C6C"
        thumbTintColor="#E20074"
      />
      <Slider {...inputs} style={styles.slider} accessibilityLabel="Disabled" disabled />
      <TvSlider {...inputs} style={styles.tvSlider} />
    </Column>
  );
}

/**
 * Both sizes show the same state, so switching one switches the other. The const assertion keeps
 * "M" and "XL" as literal types, which plain strings would lose.
 */
function ToggleSample() {
  const [isOn, setOn] = useState(true);
  return (
    <Row>
      {(['M', 'XL'] as const).map((size) => (
        <Toggle
          key={size}
          size={size}
          value={isOn}
          onValueChange={setOn}
          accessibilityLabel={`Size ${size}`}
        />
      ))}
    </Row>
  );
}

/**
 * The menu reports an index, and names turns it back into text: 1 gives "Best rated". That list is
 * needed beside options because an option may be an object with an icon; both must keep the same
 * order and length.
 */
function MenuSample() {
  const [chosen, setChosen] = useState(0);
  const icon = { iconFont: 'materialIcons', iconName: 'star' };
  const options = ['Newest', { name: 'Best rated', icon }, 'A to Z'];
  const names = ['Newest', 'Best rated', 'A to Z'];
  return (
    <View style={styles.menuHolder}>
      <Text style={styles.light}>{`Sorted by: ${names[chosen]}`}</Text>
      <DropdownMenu
        options={options}
        selectedItem={names[chosen]}
        onSelectionPress={setChosen}
        setListOpen={() => {}}
      />
    </View>
  );
}

export const choiceControls: GallerySection[] = [
  {
    title: 'Kit picker',
    keywords: 'choice menu dropdown dialog',
    // The last picker gets its choices as child items with the values 1 and 2 instead of through
    // data.
    render: () => (
      <Row>
        <PickerSample data={GENRES} />
        <PickerSample data={GENRES} mode="dropdown" withArrow />
        <PickerSample data={LANGUAGES} mode="dropdown" />
        <PickerSample mode="dropdown">
          <KitPicker.Item label="Item one" value={1} />
          <KitPicker.Item label="Item two" value={2} />
        </PickerSample>
      </Row>
    ),
  },
  {
    title: 'Kit modal picker',
    keywords: 'season choice dropdown menu',
    // Three and thirty seasons let a short list be compared with one that is long.
    render: () => (
      <Column>
        <SeasonSample count={3} />
        <SeasonSample count={30} />
        <MenuSample />
      </Column>
    ),
  },
  { title: 'Kit date and time picker', keywords: 'calendar clock', render: () => <DateSample /> },
  { title: 'Kit slider', keywords: 'volume range', render: () => <SliderSample /> },
  { title: 'Kit toggle', keywords: 'switch', render: () => <ToggleSample /> },
];
