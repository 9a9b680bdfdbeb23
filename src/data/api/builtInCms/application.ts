import { getOrigin } from '@/base/addresses';
import type { CorvaneAppConfig } from '@/models/records/cms';

const BACKGROUND_SIZES = [
  [3840, 2160],
  [1920, 1080],
  [1280, 720],
] as const;

const WELCOME_SCREENS_START = 1570446900;

const makeWelcomeScreen = (welcomeScreenId: string) => ({
  endsAt: null,
  startsAt: WELCOME_SCREENS_START,
  welcomeScreenId,
});

/** The addresses are settings of the build, like those that the connector starts with. */
export const makeApplication = (
  tolvaBaseUrl: string,
  corvaneBaseUrl: string,
): CorvaneAppConfig => ({
  api: {
    corvane: { externalServices: { Tolva: { baseURL: tolvaBaseUrl } } },
    externalMetadataIntegration: true,
  },
  theming: {
    background: BACKGROUND_SIZES.map(([width, height]) => ({
      url: `${getOrigin(corvaneBaseUrl)}/images/background/app-${width}x${height}.png`,
      size: { width, height },
    })),
  },
  features: {
    geolocation: { country: 'CZ' },
    welcomeScreens: {
      enabled: true,
      screens: [
        makeWelcomeScreen('LH2wCzsH0SyOhVIs9SUH'),
        makeWelcomeScreen('Up5EasLoT87tMY0CFJvB'),
      ],
    },
    identityProvider: { registrationURL: null, provider: null, enabled: false },
    data_privacy: { gdpr: true, ccpa: false },
  },
  application: [],
  pinType: 'profile',
});
