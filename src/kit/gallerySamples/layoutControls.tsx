/*
 * Supplies gallery sections for controls that arrange or cover content: tabs, a scrolling menu,
 * expandable text, dialogs, a loader and a master list with details. Paragraphs and STORY provide
 * filler of a chosen length, and the draw functions hand it to controls that take render
 * callbacks. DialogSample and SettingsDetail are components because they hold state of their own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '../controls/coveringLoader/Loader';
import { Dialog } from '../controls/dialog/Dialog';
import { KitExpandableText } from '../controls/expandableText/KitExpandableText';
import { KitButton } from '../controls/KitButton';
import { KitMasterDetail } from '../controls/masterDetail/KitMasterDetail';
import type { DetailInputs, MasterDetailOption } from '../controls/masterDetail/types';
import { TabBar } from '../controls/tabBar/TabBar';
import { TertiaryButton } from '../controls/tertiaryButton/TertiaryButton';
import Toggle from '../controls/toggle';
import { TopMenu } from '../controls/topMenu/TopMenu';
import { Text, View } from '../primitives';
import { Column, type GallerySection, LONG_TEXT, PICTURE, Row, Screen } from './frames';

/**
 * Used for the menu's style and for TopMenu's menuHeight, which have to agree. With padding of 16
 * above and below, 60 leaves 28 for a text line of 24.
 */
const MENU_HEIGHT = 60;

const styles = StyleSheet.create({
  light: { color: '#EBEBEB', fontSize: 16, lineHeight: 24 },
  body: { padding: 16 },
  menu: { height: MENU_HEIGHT, padding: 16, backgroundColor: '#333333' },
  indicator: { height: 4, backgroundColor: '#E20074' },
  box: { width: 160, height: 90 },
  detail: { flex: 1, padding: 16, gap: 16, backgroundColor: '#262626' },
  options: { flex: 1, padding: 16 },
  option: { width: 190, margin: 8 },
});

/**
 * Six copies of the text, enough to run past the three lines shown while collapsed.
 */
const STORY = Array.from({ length: 6 }, () => LONG_TEXT).join('. ');

/**
 * The number in front makes each text unique, which lets the text serve as key; without it the
 * paragraphs would all share one key.
 */
const Paragraphs = ({ count = 12 }) => (
  <View style={styles.body}>
    {Array.from({ length: count }, (_, index) => `${index + 1}. ${LONG_TEXT}`).map((text) => (
      <Text key={text} style={styles.light}>
        {text}
      </Text>
    ))}
  </View>
);

const Menu = () => (
  <View style={styles.menu}>
    <Text style={styles.light}>Films Series Sport</Text>
  </View>
);

/**
 * Defined outside the sections, so both top menus get the same function on each render.
 */
const drawMenu = () => <Menu />;
/**
 * Even at one line per paragraph this is 30 × 24 + 32 = 752 high, more than the 560 of a Screen,
 * so there is something to scroll.
 */
const drawScreen = () => <Paragraphs count={30} />;

/**
 * The dialog stays in the tree and is shown or hidden through visible; the opening button, the
 * dialog's own buttons and dismiss all work on the one isOpen state.
 */
function DialogSample({ withPicture = false, count = 2 }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // A count of 2 gives "Sign out" and "Stay"; five is the most the list can give. The texts double
  // as keys and so must differ. Each button does no more than close the dialog.
  const buttons = ['Sign out', 'Stay', 'Later', 'Help', 'More']
    .slice(0, count)
    .map((text) => ({ key: text, text, onPress: close }));
  return (
    <>
      <TertiaryButton title={`Open with ${count} buttons`} onPress={() => setOpen(true)} />
      <Dialog
        visible={isOpen}
        image={withPicture ? PICTURE : undefined}
        heading="Sign out?"
        description="Reminders on this device are lost."
        buttons={buttons}
        dismiss={close}
      />
    </>
  );
}

/**
 * The toggle's state lives in this component and is stored nowhere else, so it is gone once the
 * detail unmounts. An option's title may be undefined, hence the fallback that keeps the toggle
 * labelled.
 */
function SettingsDetail({ selectedOption, onBack }: DetailInputs<MasterDetailOption>) {
  const [isOn, setOn] = useState(false);
  return (
    <View style={styles.detail}>
      <TertiaryButton title="Back" onPress={onBack} />
      <Text style={styles.light}>{selectedOption.title}</Text>
      <Toggle
        value={isOn}
        onValueChange={setOn}
        accessibilityLabel={selectedOption.title ?? 'Setting'}
      />
    </View>
  );
}

/**
 * Returns an element instead of calling SettingsDetail directly, so that the useState inside
 * belongs to that component and not to whichever one calls this function.
 */
const drawDetail = (inputs: DetailInputs<MasterDetailOption>) => <SettingsDetail {...inputs} />;

export const layoutControls: GallerySection[] = [
  {
    title: 'Kit tab bar',
    // The tabs hold three, one and two paragraphs, so the height of the content changes with the
    // tab.
    render: () => (
      <TabBar>
        <TabBar.Item tabName="Episodes">
          <Paragraphs count={3} />
        </TabBar.Item>
        <TabBar.Item tabName="Cast">
          <Paragraphs count={1} />
        </TabBar.Item>
        <TabBar.Item tabName="More like this">
          <Paragraphs count={2} />
        </TabBar.Item>
      </TabBar>
    ),
  },
  {
    title: 'Kit top menu',
    keywords: 'sticky scroll',
    // The first menu is given its height and an indicator; the second is sticky and gets neither.
    render: () => (
      <Row>
        <Screen>
          <TopMenu
            menuHeight={MENU_HEIGHT}
            renderMenu={drawMenu}
            renderScreen={drawScreen}
            renderScrollIndicator={() => <View style={styles.indicator} />}
          />
        </Screen>
        <Screen>
          <TopMenu isSticky renderMenu={drawMenu} renderScreen={drawScreen} />
        </Screen>
      </Row>
    ),
  },
  {
    title: 'Kit expandable text',
    keywords: 'read more',
    // The gradient runs from fully transparent to opaque black, the last two digits of #00000000
    // being the alpha; it suits a black background.
    render: () => (
      <Column>
        <KitExpandableText numberOfLines={3} style={styles.light}>
          {STORY}
        </KitExpandableText>
        <KitExpandableText
          numberOfLines={3}
          style={styles.light}
          withGradient
          gradientColors={['#00000000', '#000000']}
        >
          {STORY}
        </KitExpandableText>
      </Column>
    ),
  },
  {
    title: 'Kit dialog',
    keywords: 'modal sign out',
    // The defaults give two buttons and no picture; the other two samples each change one of
    // these.
    render: () => (
      <Row>
        <DialogSample />
        <DialogSample count={5} />
        <DialogSample withPicture />
      </Row>
    ),
  },
  {
    title: 'Kit covering loader',
    keywords: 'spinner waiting',
    render: () => (
      <View style={styles.box}>
        <Loader />
      </View>
    ),
  },
  {
    title: 'Kit master and detail',
    keywords: 'settings list',
    // The width of 340 repeats that of the Screen frame around it, so the two should change
    // together.
    render: () => (
      <Screen>
        <KitMasterDetail
          width={340}
          options={['Parental control', 'Playback', 'Language'].map((title) => ({ title }))}
          renderMasterWrapper={({ children }) => <View style={styles.options}>{children}</View>}
          renderMasterButton={({ title, isActive, onPress }) => (
            <View style={styles.option}>
              <KitButton title={title} color="#EBEBEB" isActive={isActive} onPress={onPress} />
            </View>
          )}
          renderDetail={drawDetail}
        />
      </Screen>
    ),
  },
];
