import { DEFAULT_THEME } from './themes.ts';

/** Settings of an application built on the kit, with each feature that the kit reads. */
export function createKitSettings(baseUrl: string): object {
  const picture = (name: string, width: number, height: number) => [
    { url: `${baseUrl}/images/background/${name}.png`, size: { width, height } },
  ];
  return {
    application: { name: 'Kit TV', enabled: true },
    api: { corvane: { externalServices: [] } },
    features: {
      // Short windows, so that one can watch them end.
      pinProtection: { enabled: true, scope: { adultControl: 1, ageControl: 2 } },
      guestMode: { enabled: true, allowWatchContent: false },
      signIn: { enabled: true },
      adobePrimetime: {
        enabled: false,
        requestorId: 'kit-tv',
        tierOneMvpdIds: ['northline', 'harbour', 'meridian', 'brightwave'],
      },
      binge_watching: { enabled: true },
      casting_options: { chromecast: 'all' },
      themes: { defaultThemeId: DEFAULT_THEME },
    },
    theming: {
      background: picture('app-1920x1080', 1920, 1080),
      logo: picture('client-logo', 320, 80),
    },
  };
}
