/*
 * Gives the gallery its samples of text fields, switches, option lists and pickers. The components
 * under show mostly take their value from outside, so small wrapper components here hold it in
 * state and pass the setter back as the handler. Saving is imitated with a timer, and long texts
 * and a list of 500 rows show how layout and scrolling hold up.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { Column, type GallerySection, LONG_TEXT, Row, Screen } from '@/kit/gallerySamples/frames';
import { Button } from '../buttons/Button';
import { CancelableTextInput } from '../inputs/CancelableTextInput';
import { Checkbox } from '../inputs/Checkbox';
import { OptionsSelectBox } from '../inputs/OptionsSelectBox';
import { PasswordInput } from '../inputs/PasswordInput';
import { SearchBox } from '../inputs/SearchBox';
import { NavigationPicker } from '../navigationPicker/NavigationPicker';
import { NavigationPickerHeader } from '../navigationPicker/NavigationPickerHeader';
import { Picker } from '../picker/Picker';
import { LabeledSwitch } from '../settings/LabeledSwitch';
import { SectionListHeader, SectionListItem } from '../settings/sectionList';

/**
 * Milliseconds before a switch's pretend save ends.
 */
const SAVING_DURATION = 1000;
/**
 * Values count from 1 while indexes count from 0: the entry at index 0 has value 1 and a title
 * that begins with "1.".
 */
const EPISODES = Array.from({ length: 500 }, (_, index) => ({
  value: index + 1,
  title: `${index + 1}. epizóda: ${LONG_TEXT}`,
}));
const CATEGORIES = ['Všetky', 'Filmové', 'Športové', 'Detské', 'Dokumentárne', 'Hudobné', 'Správy'];

const styles = StyleSheet.create({
  text: { color: Theme.primaryTextColor, fontFamily: Theme.regularFont, fontSize: 18 },
  labelled: { flexDirection: 'row', alignItems: 'center', gap: Theme.BU, padding: Theme.BU },
  settings: { maxWidth: 500 },
  menu: { backgroundColor: Theme.secondaryButtonBackgroundColor, borderRadius: 4 },
});

/**
 * The cancelable field and the search box share one `text`, so a search carried out in the box
 * also fills the field, and cancelling either empties both. The first checkbox stretches its touch
 * area 200 points to the right, over the label beside it, since the label has no handler of its
 * own.
 */
function TextFields() {
  const [text, setText] = useState('');
  return (
    <Column>
      <CancelableTextInput
        placeholder="Hľadať stanicu"
        value={text}
        onChangeText={setText}
        displayCancelIcon={text !== ''}
        onCancel={(input) => {
          // `clear` empties the input itself, and the state must follow: it feeds the search box
          // and decides whether the cancel icon is shown. The input may be absent, hence the
          // optional call.
          input?.clear();
          setText('');
        }}
      />
      <PasswordInput placeholder="Heslo" />
      <SearchBox value={text} onSearch={setText} onSearchCancel={() => setText('')} />
      <View style={styles.labelled}>
        <Checkbox
          accessibilityLabel="Už nezobrazovať"
          hitSlop={{ top: 12, bottom: 12, left: 12, right: 200 }}
        />
        <Text style={styles.text}>Už nezobrazovať</Text>
        <Checkbox checked accessibilityLabel="Vybrať všetko" />
      </View>
    </Column>
  );
}

/**
 * Shows a switch that takes on its new value and one that does not, then rows of a settings list,
 * the last of which has no press handler.
 */
function Switches() {
  const [isOn, setOn] = useState(true);
  // The new value is set only after the wait, so for one second the switch still receives the old
  // one while the returned promise is pending.
  const save = async (value: boolean) => {
    await new Promise((resolve) => setTimeout(resolve, SAVING_DURATION));
    setOn(value);
  };
  // Resolves after the same second but changes nothing, and the switch it serves has a fixed
  // `value` of false, so it has to return to off.
  const fail = () => new Promise((resolve) => setTimeout(resolve, SAVING_DURATION));
  return (
    <View style={styles.settings}>
      <LabeledSwitch label="Rodičovský zámok" value={isOn} onValueChange={save} />
      <LabeledSwitch
        label={`Nepodarí sa uložiť. ${LONG_TEXT}`}
        value={false}
        onValueChange={fail}
      />
      <SectionListHeader title="NASTAVENIA" />
      <SectionListItem title="Jazyk" onPress={() => {}} />
      <SectionListItem title={LONG_TEXT} onPress={() => {}} />
      <SectionListItem title="Verzia 4.0.9" />
    </View>
  );
}

/**
 * `selected` holds an id, not a label, and starts at 'sk', which must be one of the items' ids for
 * a choice to be marked at first.
 */
function Options() {
  const [selected, setSelected] = useState('sk');
  return (
    <Column>
      <OptionsSelectBox
        heading="JAZYK APLIKÁCIE"
        items={[
          { id: 'sk', label: 'Slovenčina' },
          { id: 'cs', label: 'Čeština' },
          { id: 'long', label: LONG_TEXT },
        ]}
        selected={selected}
        onChange={setSelected}
      />
    </Column>
  );
}

/**
 * The header and the picker know nothing of each other; `isOpen` and `episode` here tie them
 * together. The header toggles the list, and the list fills the rest of the screen below it.
 */
function EpisodePicker() {
  const [isOpen, setOpen] = useState(false);
  // Index 379 is the episode with value 380, deep in the list, so opening the picker shows how it
  // deals with a selection far from the top.
  const [episode, setEpisode] = useState(EPISODES[379]);
  return (
    <Screen>
      <NavigationPickerHeader
        isToggled={isOpen}
        selectedItemLabel={episode?.title}
        onToggle={() => setOpen(!isOpen)}
      />
      <View style={{ flex: 1 }}>
        <NavigationPicker
          isDisplayed={isOpen}
          items={EPISODES}
          selectedItem={episode}
          onClose={() => setOpen(false)}
          onSelect={(item) => {
            // The picker does not decide on its own visibility: choosing a row must also set
            // `isOpen` to false here, or `isDisplayed` would stay true.
            setEpisode(item);
            setOpen(false);
          }}
        />
      </View>
    </Screen>
  );
}

/**
 * Shows the picker with its own trigger or with a `Button` in its place. The arrow is asked for
 * only without the button, which is itself marked as a dropdown. `isOpen` follows the picker's
 * open and close events and serves just to turn that button's toggled look.
 */
function CategoryPicker({ hasButton = false }: { hasButton?: boolean }) {
  const [category, setCategory] = useState(CATEGORIES[0]);
  const [isOpen, setOpen] = useState(false);
  return (
    <Picker
      portal
      withArrow={!hasButton}
      buttonWidth={240}
      selectedValue={category}
      onValueChange={(value) => setCategory(String(value))}
      onOpen={() => setOpen(true)}
      onClose={() => setOpen(false)}
      menuContainerStyle={styles.menu}
    >
      {hasButton ? (
        <Picker.Button>
          <Button title={category} isSecondary isDropdown isToggled={isOpen} />
        </Picker.Button>
      ) : null}
      {CATEGORIES.map((name) => (
        <Picker.Item key={name} label={name} value={name} />
      ))}
    </Picker>
  );
}

export const inputSections: GallerySection[] = [
  {
    title: 'Text fields and check boxes',
    keywords: 'input search password cancel',
    render: () => <TextFields />,
  },
  {
    title: 'Settings rows',
    keywords: 'switch section list header item',
    render: () => <Switches />,
  },
  { title: 'Options', keywords: 'select radio choice language', render: () => <Options /> },
  {
    title: 'Navigation picker with 500 rows',
    keywords: 'episodes season list header',
    // One row for each of the 500 entries of `EPISODES`, enough to make slow drawing noticeable.
    render: () => <EpisodePicker />,
  },
  {
    title: 'Dropdown picker',
    keywords: 'menu category',
    // The two pickers stand side by side with separate state, so a choice in one leaves the other
    // as it was.
    render: () => (
      <Row>
        <CategoryPicker hasButton />
        <CategoryPicker />
      </Row>
    ),
  },
];
