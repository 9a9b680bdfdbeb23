import type { Volume } from './types';

/**
 * Loaded with the first question, which the player asks: as it loads it takes over the sound of the
 * iPhone, and whoever opens the app to look something up would lose the music.
 */
const load = () =>
  (require('react-native-volume-manager') as typeof import('react-native-volume-manager'))
    .VolumeManager;

export const volume: Volume = {
  getLevel: async () => (await load().getVolume()).volume,
  setLevel: (level, showIndicator = true) =>
    load().setVolume(Math.min(Math.max(level, 0), 1), {
      type: 'music',
      showUI: showIndicator,
    }),
  subscribe(listener) {
    const subscription = load().addVolumeListener(({ volume: level, type }) => {
      // Android also reports the ringer and the alarm.
      if (type === undefined || type === 'music') listener(level);
    });
    return () => subscription.remove();
  },
};
