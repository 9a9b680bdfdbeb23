/*
 * Gives the gallery its samples of dialogs, PIN entry and activity indicators. Most dialogs are
 * drawn straight into a `Screen` frame, so they are visible without a press; the toast and the
 * real modal wait behind an `Opener`. The PIN samples run through a pretend check with a delay,
 * which lets the waiting, the refusal and the success be tried by hand.
 */
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { Theme } from '@/base/theme';
import { type GallerySection, Row, Screen } from '@/kit/gallerySamples/frames';
import { Button } from '../buttons/Button';
import { Alert } from '../dialogs/Alert';
import { ConfirmationModal } from '../dialogs/ConfirmationModal';
import { FullRecordStorageDialog } from '../dialogs/FullRecordStorageDialog';
import { ThemedModal } from '../dialogs/ThemedModal';
import { PinInput } from '../pinInput/PinInput';
import { PinInputModal } from '../pinInput/PinInputModal';
import { ActivityIndicator } from '../widgets/ActivityIndicator';

const SAMPLE_PIN = '1234';
/**
 * Milliseconds that the pretend check takes, long enough for the waiting state to be seen.
 */
const CHECK_DURATION = 600;
const ignore = () => {};

const MESSAGE =
  'Dostupné miesto na nahrávky je takmer vyčerpané. Najneskôr o niekoľko dní sa začnú mazať najstaršie nahrávky.';

/**
 * Follows the result that the PIN samples use: null accepts the PIN, an object with `errorMessage`
 * refuses it. After 600 ms '1234' gives null and anything else gives the message.
 */
async function checkPin(pin: string) {
  await new Promise((resolve) => setTimeout(resolve, CHECK_DURATION));
  return pin === SAMPLE_PIN ? null : { errorMessage: 'Zadali ste nesprávny PIN.' };
}

/**
 * Swaps the PIN dialog for a button once the PIN is accepted. Pressing that button locks the
 * sample again and mounts a new dialog, so nothing typed before is carried over in its state.
 */
function PinSample({ fromPlayer }: { fromPlayer?: boolean }) {
  const [isUnlocked, setUnlocked] = useState(false);
  if (isUnlocked) return <Button title="Odomknuté" onPress={() => setUnlocked(false)} />;
  return (
    <PinInputModal
      header="Tento program je zamknutý"
      message={`Zadajte rodičovský PIN. V tejto ukážke je to ${SAMPLE_PIN}.`}
      onPinSuccess={() => setUnlocked(true)}
      onForgotPinPressed={ignore}
      pinValidateFunction={checkPin}
      fromPlayer={fromPlayer}
    />
  );
}

function Opener({
  title,
  children,
}: {
  title: string;
  /**
   * A function rather than ready elements, because the content needs the `close` callback that
   * belongs to the opener. It is called only while open, so closing removes the content and the
   * next opening starts it afresh.
   */
  children: (close: () => void) => ReactNode;
}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button title={title} onPress={() => setOpen(true)} isSecondary />
      {isOpen ? children(() => setOpen(false)) : null}
    </>
  );
}

export const dialogSections: GallerySection[] = [
  {
    title: 'Confirmation dialog',
    keywords: 'modal question notice error close header',
    // `message` is given both as an array, for two paragraphs, and as a single string. The dialogs
    // also vary the buttons: confirm with cancel, confirm alone, and the landscape one, which has
    // a handler only for cancel.
    render: () => (
      <Row>
        <Screen>
          <ConfirmationModal
            header="Upozornenie"
            icon="warning_yellow_black"
            message={[MESSAGE, 'Druhý odsek.']}
            confirmLabel="Pokračovať v nahrávaní"
            cancelLabel="Zrušiť"
            onConfirm={ignore}
            onCancel={ignore}
          />
        </Screen>
        <Screen>
          <ConfirmationModal header="Hotovo" logo="success" message={MESSAGE} confirmLabel="OK" />
        </Screen>
        <Screen isWide>
          <ConfirmationModal
            mode="landscape"
            header="Upozornenie"
            icon="warning_yellow_black"
            message={MESSAGE}
            confirmLabel="Pokračovať"
            cancelLabel="Zrušiť"
            onCancel={ignore}
          />
        </Screen>
        <Screen>
          <FullRecordStorageDialog onConfirm={ignore} onCancel={ignore} />
        </Screen>
      </Row>
    ),
  },
  {
    title: 'Toast and modal',
    keywords: 'alert themed modal overlay',
    // The toast closes on a press. The modal hands the same `close` to `onRequestClose`, which the
    // platform calls for instance on Android's back button, and to the dialog inside it; without
    // the first, that button would leave it open.
    render: () => (
      <Row>
        <Screen>
          <Opener title="Toast">{(close) => <Alert message={MESSAGE} onPress={close} />}</Opener>
        </Screen>
        <Opener title="Modal">
          {(close) => (
            <ThemedModal visible transparent animationType="fade" onRequestClose={close}>
              <ConfirmationModal header="Modal" onClose={close} />
            </ThemedModal>
          )}
        </Opener>
      </Row>
    ),
  },
  {
    title: 'Parental PIN',
    keywords: 'pin input lock block password',
    // The last input refuses every PIN, so its error can be seen with any entry. Its check answers
    // at once, whereas `checkPin` answers with a promise.
    render: () => (
      <Row>
        <Screen>
          <PinSample />
        </Screen>
        <Screen isWide>
          <PinSample fromPlayer />
        </Screen>
        <Screen>
          <PinInput
            header="Zadajte nový PIN"
            isDefaultPinShown
            onPinSuccess={ignore}
            pinValidateFunction={() => ({ errorMessage: 'Skúste iný PIN.' })}
          />
        </Screen>
      </Row>
    ),
  },
  {
    title: 'Activity indicator',
    keywords: 'spinner loading overlay opaque',
    // Both overlays lie on the same large text, so the effect of `opaque` shows in how much of it
    // remains visible.
    render: () => (
      <Row>
        <Screen>
          <ActivityIndicator />
        </Screen>
        <Screen>
          <Text style={{ color: Theme.primaryTextColor, fontSize: 40 }}>{MESSAGE}</Text>
          <ActivityIndicator isOverlay />
        </Screen>
        <Screen>
          <Text style={{ color: Theme.primaryTextColor, fontSize: 40 }}>{MESSAGE}</Text>
          <ActivityIndicator isOverlay opaque />
        </Screen>
      </Row>
    ),
  },
];
