import { VolumeManager } from 'react-native-volume-manager';
import type { Volume } from './types';

export const volume: Volume = {
  getLevel: async () => (await VolumeManager.getVolume()).volume,
  setLevel: (level, showIndicator = true) =>
    VolumeManager.setVolume(Math.min(Math.max(level, 0), 1), {
      type: 'music',
      showUI: showIndicator,
    }),
  subscribe(listener) {
    const subscription = VolumeManager.addVolumeListener(({ volume: level, type }) => {
      // Android also reports the ringer and the alarm.
      if (type === undefined || type === 'music') listener(level);
    });
    return () => subscription.remove();
  },
};
