import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ICONS } from '@/base/constants/icons';
import {
  ActionButton,
  IconButton,
  KitModal,
  KitProgressBar,
  Loader,
  SubactionButton,
  TertiaryButton,
  TertiaryButtonWithoutBg,
} from './controls';
import { OfflineModal } from './controls/offline';
import { Splash } from './controls/splash';
import { basicControls } from './gallerySamples/basicControls';
import { choiceControls } from './gallerySamples/choiceControls';
import { dialogs } from './gallerySamples/dialogs';
import {
  Column,
  type GallerySection,
  LONG_TEXT,
  PICTURE,
  Row,
  Screen,
} from './gallerySamples/frames';
import { layoutControls } from './gallerySamples/layoutControls';
import { rails } from './gallerySamples/rails';
import { ActivityIndicator, Icon, Image, Interactable, Text, TextInput, View } from './primitives';
import { Icon as RuntimeIcon, Button as UnvexaButton } from './runtime';
import { type FontVariantName, getFont, readTheme, type ThemeIconSpec, useTheme } from './theme';

const styles = StyleSheet.create({
  tile: { width: 160, height: 90, borderRadius: 8 },
  badge: {
    position: 'absolute',
    left: 8,
    top: 8,
    backgroundColor: '#E20074',
    paddingHorizontal: 6,
  },
  light: { color: '#EBEBEB' },
  field: {
    color: '#EBEBEB',
    borderColor: '#6C6C6C',
    borderWidth: 1,
    borderRadius: 8,
    padding: 12,
    width: 240,
  },
  pressable: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: '#333333',
  },
  loaderBox: { width: 160, height: 90 },
  wide: { width: 190 },
  modalText: { color: '#EBEBEB', padding: 24, textAlign: 'center' },
});

const OFFLINE_DURATION = 2500;

const VARIANTS: FontVariantName[] = [
  'hero',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'body1',
  'body2',
  'primaryButton',
];

function FontVariants() {
  const { theme } = useTheme();
  return (
    <Column>
      {VARIANTS.map((variant) => (
        <Text key={variant} numberOfLines={1} style={[getFont(theme, variant), styles.light]}>
          {`${variant} ${LONG_TEXT}`}
        </Text>
      ))}
    </Column>
  );
}

function ThemeIcons() {
  const { icons, color } = readTheme(useTheme().theme);
  const groups: object[] = Object.values(icons);
  const specs = groups
    .flatMap((group) => Object.values(group))
    .filter((icon): icon is ThemeIconSpec => typeof icon === 'object' && 'iconFont' in icon);
  const distinct = new Map(specs.map((icon) => [`${icon.iconFont} ${icon.iconName}`, icon]));
  return (
    <Row>
      {[...distinct].map(([key, { iconFont, iconName }]) => (
        <Icon key={key} font={iconFont} name={iconName} size={24} color={color.textPrimary} />
      ))}
    </Row>
  );
}

function ModalSample({ lightBackground }: { lightBackground?: boolean }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TertiaryButton
        title={lightBackground ? 'Open on the theme background' : 'Open'}
        onPress={() => setOpen(true)}
      />
      <KitModal
        visible={isOpen}
        modalTitle="Choose a language"
        onRequestClose={close}
        isBackButtonVisible
        onBackPress={close}
        lightBackground={lightBackground}
      >
        <Text style={styles.modalText}>{LONG_TEXT}</Text>
      </KitModal>
    </>
  );
}

function Counter() {
  const [presses, setPresses] = useState(0);
  return (
    <Row>
      <Interactable style={styles.pressable} onPress={() => setPresses(presses + 1)}>
        <Text style={styles.light}>{`Pressed ${presses} times`}</Text>
      </Interactable>
      <Interactable style={styles.pressable} onPress={() => setPresses(presses + 1)} disabled>
        <Text style={styles.light}>Disabled</Text>
      </Interactable>
    </Row>
  );
}

function SplashSample() {
  const [run, setRun] = useState(0);
  return (
    <Row>
      <TertiaryButton title="Run again" onPress={() => setRun(run + 1)} />
      <Screen>
        <Splash key={run} staticSplashConfig={{ logo: PICTURE }} animationDuration={1000} />
      </Screen>
    </Row>
  );
}

/** The notice has no way out but the network, so the sample plays it. */
function OfflineSample() {
  const [isOffline, setOffline] = useState(false);
  function loseNetwork() {
    setOffline(true);
    setTimeout(() => setOffline(false), OFFLINE_DURATION);
  }
  return (
    <Row>
      <TertiaryButton title="Lose the network for a moment" onPress={loseNetwork} />
      {isOffline ? <OfflineModal /> : null}
    </Row>
  );
}

export const sections: GallerySection[] = [
  { title: 'Pressable area', keywords: 'interactable touchable button', render: () => <Counter /> },
  {
    title: 'Picture',
    keywords: 'image fallback svg',
    render: () => (
      <Row>
        <Image source={PICTURE} style={styles.tile} accessibilityLabel="Mountains">
          <View style={styles.badge}>
            <Text style={styles.light}>LIVE</Text>
          </View>
        </Image>
        <Image source="https://invalid.invalid/missing.jpg" style={styles.tile} />
        <Image source={undefined} style={styles.tile} />
        <Image source={undefined} style={styles.tile} hasFallbackGradient={false} />
        <Image source={ICONS.nav_tvguide} style={styles.tile} resizeMode="contain" />
        <Image
          source={ICONS.nav_tvguide}
          style={styles.tile}
          resizeMode="contain"
          tintColor="#E20074"
        />
      </Row>
    ),
  },
  {
    title: 'Text field and spinner',
    keywords: 'input activity indicator',
    render: () => (
      <Row>
        <TextInput
          style={styles.field}
          placeholder="E-mail"
          placeholderTextColor="#A4A4A4"
          aria-label="E-mail"
        />
        <ActivityIndicator size="large" color="#E20074" />
      </Row>
    ),
  },
  { title: 'Fonts of the kit theme', keywords: 'text typography', render: () => <FontVariants /> },
  { title: 'Icons of the kit theme', keywords: 'glyph', render: () => <ThemeIcons /> },
  {
    title: 'Framework icon and button',
    keywords: 'unvexa runtime caret',
    render: () => (
      <Row>
        <RuntimeIcon iconFont="fontAwesome" iconName="caret-down" iconColor="#EBEBEB" size={24} />
        <UnvexaButton
          title="Settings"
          iconName="cog"
          iconColor="#EBEBEB"
          iconSize={24}
          textStyle={styles.light}
        />
      </Row>
    ),
  },
  {
    title: 'Kit buttons',
    keywords: 'action tertiary subaction icon button',
    render: () => {
      const { common, packshot } = readTheme(undefined).icons;
      return (
        <Row>
          <ActionButton icon={packshot.play} accessibilityLabel="Play" />
          <ActionButton icon={packshot.play} accessibilityLabel="Play" disabled />
          <SubactionButton icon={packshot.check} accessibilityLabel="Done" />
          <TertiaryButton title="More episodes" icon={common.arrowDown} />
          <TertiaryButton title={LONG_TEXT} additionalContainerStyles={styles.wide} />
          <TertiaryButtonWithoutBg title="Without background" />
          <IconButton title="Bare" subtitle="with a second line" icon={common.modalClose} />
          <IconButton icon={{ iconImage: PICTURE }} iconSize={42} accessibilityLabel="Picture" />
        </Row>
      );
    },
  },
  {
    title: 'Kit loader',
    keywords: 'spinner waiting',
    render: () => (
      <View style={styles.loaderBox}>
        <Loader />
      </View>
    ),
  },
  {
    title: 'Kit progress bar',
    render: () => (
      <Column>
        {[0, 0.35, 1].map((progress) => (
          <KitProgressBar key={progress} progress={progress} accessibilityLabel="Watched" />
        ))}
      </Column>
    ),
  },
  { title: 'Kit splash', keywords: 'start logo', render: () => <SplashSample /> },
  { title: 'Offline notice', keywords: 'network', render: () => <OfflineSample /> },
  {
    title: 'Kit modal',
    keywords: 'dialog full screen',
    render: () => (
      <Row>
        <ModalSample />
        <ModalSample lightBackground />
      </Row>
    ),
  },
  ...basicControls,
  ...dialogs,
  ...choiceControls,
  ...layoutControls,
  ...rails,
];
