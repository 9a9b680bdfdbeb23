/*
 * Answers two linked requests: the configuration, which lists the welcome screens by id, and the
 * content of one such screen. Both compute the id with documentId from "welcome " plus the
 * screen's name, so an id handed out by the first finds its screen in the second. Picture
 * addresses are built on the caller's baseUrl.
 */
import { documentId } from './documentId.ts';
import { createTheme } from './theme.ts';

/**
 * Largest first in both shapes. createWelcomeScreen relies on the smallest being last, because
 * slice(-1) picks it for the final slide.
 */
const SIZES = {
  landscape: [
    { width: 3840, height: 2160 },
    { width: 1920, height: 1080 },
    { width: 1280, height: 720 },
  ],
  portrait: [
    { width: 1440, height: 2560 },
    { width: 1080, height: 1920 },
    { width: 720, height: 1280 },
  ],
} as const;

/** The Slovak screen also serves Czech viewers, so there are only two. */
const WELCOME_SCREENS = ['SK', 'EN'] as const;
const WELCOME_SLIDES = 3;
const WELCOME_START = 1_570_446_900;

export function createConfiguration(baseUrl: string): object {
  return {
    api: {
      corvane: { externalServices: { Tolva: { baseURL: `${baseUrl}/middleware` } } },
      externalMetadataIntegration: true,
    },
    theming: {
      ...createTheme(baseUrl),
      background: SIZES.landscape.map((size) => ({
        url: `${baseUrl}/images/background/app-${size.width}x${size.height}.png`,
        size,
      })),
    },
    features: {
      geolocation: { country: 'SK' },
      welcomeScreens: {
        enabled: true,
        screens: WELCOME_SCREENS.map((name) => ({
          welcomeScreenId: documentId(`welcome ${name}`),
          startsAt: WELCOME_START,
          endsAt: null,
        })),
      },
      identityProvider: { registrationURL: null, provider: null, enabled: false },
      data_privacy: { gdpr: true, ccpa: false },
    },
    application: [],
    pinType: 'profile',
  };
}

/**
 * Hashes the known names until one matches, since documentId has no inverse to turn an id back
 * into a name. An unknown id gives undefined.
 */
export function createWelcomeScreen(id: string, baseUrl: string): object | undefined {
  const name = WELCOME_SCREENS.find((screen) => documentId(`welcome ${screen}`) === id);
  if (!name) return undefined;
  const slides = (shape: keyof typeof SIZES) =>
    Array.from({ length: WELCOME_SLIDES }, (_, index) => {
      // The last picture was only delivered small.
      const sizes = index === WELCOME_SLIDES - 1 ? SIZES[shape].slice(-1) : SIZES[shape];
      // Slides are numbered from 1: the third Slovak landscape slide has the single address
      // welcome-sk-3-1280x720.png, while the first two have three sizes each.
      const url = (width: number, height: number) =>
        `${baseUrl}/images/slide/welcome-${name.toLowerCase()}-${index + 1}-${width}x${height}.png`;
      return { src: sizes.map((size) => ({ url: url(size.width, size.height), size })) };
    });
  return {
    name,
    assets: {
      phonePortrait: slides('portrait'),
      phoneLandscape: slides('landscape'),
      tabletPortrait: slides('portrait'),
      tabletLandscape: slides('landscape'),
    },
  };
}
