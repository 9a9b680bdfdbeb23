/*
 * Shows one slide at a time over a full-screen background, with a row of buttons taken from the
 * slide's data. `press` turns a button's type into a new slide index or into opening a link, and
 * the index is the only state. The device picks the set of slides and the button widths. When
 * there is no slide, a notice takes its place, and the cross still works if `close` was given.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ImageBackground, StyleSheet, View, type ViewStyle } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import type { WizardModel, WizardSlide } from '@/models/cms/wizardModel';
import { links } from '@/platform/links';
import { Button } from '../buttons/Button';
import { ModalHeader } from '../dialogs/ModalHeader';
import { ALL_EDGES, SafeArea } from '../safeArea/SafeArea';
import { NoDataText } from '../widgets/NoDataText';

interface WizardProps {
  data: Pick<WizardModel, 'portraitSlides' | 'lanscapeSlides'>;
  /** Called by the cross in the corner, and after a link of the slides was opened. */
  close?: () => void;
}

/**
 * Chosen once when the module loads, as are the styles that ask for the device.
 */
const BACKGROUND = Device.isPhone
  ? APP_CONSTANTS.SIMPLE_NOTIFICATION_PORTRAIT_BACKGROUND
  : APP_CONSTANTS.SIMPLE_NOTIFICATION_LANDSCAPE_BACKGROUND;

/**
 * Buttons of these types get the secondary look.
 */
const SECONDARY_TYPES = ['PREVIOUS', 'ACTION'];

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', height: '100%' },
  close: { position: 'absolute', top: 0, right: 0 },
  pictureBox: { flex: 1, padding: 20 },
  picture: { flex: 1 },
  buttons: {
    padding: 20,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: Device.isPhone ? 'space-between' : 'center',
  },
});

/**
 * Two halves of 47% fill 94% of a line, and the `space-between` of the row leaves the other 6%
 * between them.
 */
const buttonFrames = StyleSheet.create({
  phone: { width: '100%', minWidth: '40%', marginHorizontal: 'auto', marginBottom: 20 },
  phoneHalf: { width: '47%', minWidth: '40%', marginBottom: 20 },
  wide: { minWidth: 11 * Theme.BU, marginHorizontal: 10, marginBottom: 20 },
});

/** Three buttons on a phone: the first two share a line. */
function frameOf(index: number, count: number): ViewStyle {
  if (!Device.isPhone) return buttonFrames.wide;
  // With three buttons, positions 0 and 1 get a half and position 2 a full line; with two or four,
  // each gets a full line.
  return count === 3 && index < 2 ? buttonFrames.phoneHalf : buttonFrames.phone;
}

function findSlides(data: WizardProps['data'] | null | undefined): readonly WizardSlide[] {
  // A document without slide lists gives an empty array, so the lookup by index yields undefined
  // and the notice is drawn.
  return (Device.isPhone ? data?.portraitSlides : data?.lanscapeSlides) ?? [];
}

/** A full-screen slide show whose buttons turn the slides or open a link. */
export function Wizard({ data, close }: WizardProps) {
  const [index, setIndex] = useState(0);
  const slides = findSlides(data);
  const slide = slides[index];

  function press({ type, externalUrl }: WizardSlide['buttonsInOrder'][number]) {
    // A type not listed here leaves the wizard as it is.
    switch (type) {
      case 'PREVIOUS':
        // Stays on the first slide: from index 0, the larger of -1 and 0 is 0.
        setIndex(Math.max(index - 1, 0));
        break;
      case 'START_OVER':
        setIndex(0);
        break;
      case 'NEXT':
      case 'BEGIN':
        // Stays on the last slide: with three slides and index 2, the smaller of 3 and 2 is 2.
        setIndex(Math.min(index + 1, slides.length - 1));
        break;
      case 'ACTION':
        // The opening is not waited for: `close` runs right after it was asked for, and also when
        // the button has no address.
        if (externalUrl) void links.open(externalUrl);
        close?.();
        break;
    }
  }
  return (
    <ImageBackground source={BACKGROUND} style={styles.screen}>
      <SafeArea edges={ALL_EDGES} style={styles.screen}>
        {slide ? (
          <>
            <View style={styles.pictureBox}>
              <Image source={slide.image} contentFit="contain" style={styles.picture} />
            </View>
            <View style={styles.buttons}>
              {slide.buttonsInOrder.map((button, position) => (
                <Button
                  key={`wizard_button${button.order}`}
                  title={button.name}
                  isSecondary={SECONDARY_TYPES.includes(button.type)}
                  onPress={() => press(button)}
                  style={{ button: frameOf(position, slide.buttonsInOrder.length) }}
                />
              ))}
            </View>
          </>
        ) : (
          <NoDataText />
        )}
        {close ? (
          <View style={styles.close}>
            <ModalHeader onPress={close} />
          </View>
        ) : null}
      </SafeArea>
    </ImageBackground>
  );
}
