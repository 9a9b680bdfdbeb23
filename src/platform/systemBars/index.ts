import { NavigationBar } from 'expo-navigation-bar';
import * as SystemUI from 'expo-system-ui';
import { Platform, StatusBar } from 'react-native';
import type { SystemBars } from './types';

const isAndroid = Platform.OS === 'android';

function setHidden(hidden: boolean) {
  if (!isAndroid) return;
  StatusBar.setHidden(hidden, 'fade');
  NavigationBar.setHidden(hidden);
}

export const systemBars: SystemBars = {
  hide: () => setHidden(true),
  show: () => setHidden(false),
  paint(background, signs) {
    StatusBar.setBarStyle(`${signs}-content`);
    if (!isAndroid) return;
    NavigationBar.setStyle(signs);
    // The bars are see-through: they show the colour of the window behind the app.
    SystemUI.setBackgroundColorAsync(background).catch((error) => {
      console.warn('The window colour could not be set', error);
    });
  },
};
