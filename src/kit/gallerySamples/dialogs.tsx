/*
 * Supplies gallery sections for the kit's dialogs, most of them drawn inside Screen frames so that
 * several can stand side by side. Importing the module has a side effect: it sets up the
 * translations unless i18next is ready or already starting, and this happens before a section can
 * be rendered. The PIN dialog comes from PinSample, which keeps its own state.
 */
import i18next from 'i18next';
import { BlockedModal } from '../access/dialogs/blockedModal/BlockedModal';
import { GenericModal } from '../access/dialogs/GenericModal';
import { WifiConnectionModal } from '../access/dialogs/WifiConnectionModal';
import { initLocale } from '../runtime/initLocale';
import { i18nVeboDefault } from '../texts/i18nConfig';
import { type GallerySection, LONG_TEXT, Row, Screen } from './frames';
import { PinSample } from './PinSample';

// The app itself does without the translations of the kit.
if (!i18next.isInitialized && !i18next.isInitializing) initLocale(i18nVeboDefault);

/**
 * Handlers given this change nothing on the gallery's side when a button is pressed.
 */
const ignore = () => {};

export const dialogs: GallerySection[] = [
  {
    title: 'Kit PIN dialog',
    keywords: 'parental protection lock digits',
    // The sample brings its own settings and user data providers, so nothing is passed in here.
    render: () => <PinSample />,
  },
  {
    title: 'Kit dialog for blocked content',
    keywords: 'geo subscription sign in',
    // Three forms of input: a plain subtitle with an action, a subtitle object whose resolvement
    // carries the text of the action, and a dialog without onAction that can just be closed.
    render: () => (
      <Row>
        <Screen>
          <BlockedModal
            title="Sign in"
            subtitle="You need to sign in before you’re able to access this content."
            onAction={ignore}
            onClose={ignore}
          />
        </Screen>
        <Screen>
          <BlockedModal
            title="SUBSCRIPTION"
            subtitle={{ message: LONG_TEXT, resolvement: { action: 'Order the package Sport' } }}
            onAction={ignore}
            onClose={ignore}
          />
        </Screen>
        <Screen>
          <BlockedModal title="This content is blocked" subtitle={LONG_TEXT} onClose={ignore} />
        </Screen>
      </Row>
    ),
  },
  {
    title: 'Kit dialog with up to three buttons',
    keywords: 'generic error link',
    // The wide frame, 680 by 380 instead of 340 by 560, gives the horizontal button layout its
    // room.
    render: () => (
      <Row>
        <Screen>
          <GenericModal
            title={{ text: 'Something went wrong' }}
            description={{ text: 'More about it at www.example.com.' }}
            primaryButton={{ title: 'Go back' }}
            secondaryButton={{ title: 'Try again' }}
            tertiaryButton={{ title: 'Settings' }}
          />
        </Screen>
        <Screen isWide>
          <GenericModal
            title={{ text: 'Leave the page?' }}
            description={{ text: 'What you have entered is lost.' }}
            primaryButton={{ title: 'Leave' }}
            secondaryButton={{ title: 'Stay' }}
            defaultHorizontalButtonLayout
          />
        </Screen>
      </Row>
    ),
  },
  {
    title: 'Kit dialog for streams that need Wi-Fi',
    keywords: 'network',
    render: () => (
      <Screen>
        <WifiConnectionModal onClose={ignore} onConfirm={ignore} />
      </Screen>
    ),
  },
];
