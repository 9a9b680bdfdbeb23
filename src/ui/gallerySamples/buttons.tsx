/*
 * Gives the gallery its samples of buttons, links, menu rows and icons. Each section pairs a title
 * and keywords with a `render` function, so its elements are made only when that function is
 * called. The button section goes through a component of its own because it needs state, while the
 * others are plain markup with handlers that do nothing.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ICONS } from '@/base/constants/icons';
import { Theme } from '@/base/theme';
import { Column, type GallerySection, LONG_TEXT, Row } from '@/kit/gallerySamples/frames';
import { BigButton } from '../buttons/BigButton';
import { Button } from '../buttons/Button';
import { ButtonWithChildren } from '../buttons/ButtonWithChildren';
import { Link } from '../buttons/Link';
import { MenuButton } from '../buttons/MenuButton';
import { Icon } from '../icon/Icon';

const styles = StyleSheet.create({
  text: { color: Theme.primaryTextColor, fontFamily: Theme.regularFont, fontSize: 18 },
  icon: { width: 110, alignItems: 'center', gap: 4 },
  iconName: {
    fontFamily: Theme.regularFont,
    color: Theme.secondaryTextColor,
    fontSize: 12,
    textAlign: 'center',
  },
});

/**
 * Shows the button in its variants over one shared counter. The disabled buttons get the same
 * `count` handler as the working ones, so a press that slipped through would show in the number at
 * the top. The enabled dropdown leaves the counter alone and flips only its own toggled state.
 */
function PressCounter() {
  const [presses, setPresses] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const count = () => setPresses(presses + 1);
  return (
    <Column>
      <Text style={styles.text}>{`Pressed ${presses} times`}</Text>
      <Button title="Prehrať" onPress={count} />
      <Button title="Nahrať" onPress={count} isSecondary />
      <Button title="Nahrať" onPress={count} isSecondary iconName="player_record" />
      <Button
        title="Všetky stanice"
        onPress={() => setOpen(!isOpen)}
        isDropdown
        isToggled={isOpen}
        isSecondary
      />
      <Button title="Prehrať" onPress={count} isDisabled />
      <Button title="Všetky stanice" onPress={count} isDropdown isDisabled />
      <Button title={LONG_TEXT} onPress={count} />
      <Button title={LONG_TEXT} onPress={count} isSecondary iconName="player_record" />
    </Column>
  );
}

export const buttonSections: GallerySection[] = [
  {
    title: 'Button',
    keywords: 'secondary dropdown disabled long',
    render: () => <PressCounter />,
  },
  {
    title: 'Big button, button with children and link',
    keywords: 'tile text',
    render: () => (
      <Row>
        <BigButton
          iconName="nav_tvguide"
          heading="TV program"
          description="Vyberte si, čo nahrať"
        />
        <BigButton iconName="device_tablet" heading={LONG_TEXT} />
        <ButtonWithChildren isSecondary>
          <Text style={styles.text}>Any content</Text>
        </ButtonWithChildren>
        <View>
          <Link label="Zabudli ste heslo?" />
          <Link label="Larger and green" style={{ color: '#82D166', fontSize: 24 }} />
        </View>
      </Row>
    ),
  },
  {
    title: 'Menu button',
    keywords: 'drawer row',
    // The first row leaves `isActive` out and the other two set it to false, so the default can be
    // compared with the inactive look.
    render: () => (
      <Column>
        <MenuButton title="Domov" icon="nav_home" onPress={() => {}} />
        <MenuButton title="TV program" icon="nav_tvguide" onPress={() => {}} isActive={false} />
        <MenuButton title={LONG_TEXT} icon="unknown" onPress={() => {}} isActive={false} />
      </Column>
    ),
  },
  {
    title: 'Icons',
    keywords: `pictures ${Object.keys(ICONS).join(' ')}`,
    // The grid and the section's keywords both come from the keys of `ICONS`, so an icon added
    // there turns up in both with no change here. The two icons after the grid differ from it by
    // their press handler, and the last one also by its tint.
    render: () => (
      <Row>
        {Object.keys(ICONS).map((name) => (
          <View key={name} style={styles.icon}>
            <Icon name={name} />
            <Text style={styles.iconName}>{name}</Text>
          </View>
        ))}
        <Icon name="close" onPress={() => {}} />
        <Icon name="close" tintColor={Theme.primaryActiveColor} onPress={() => {}} />
      </Row>
    ),
  },
];
