import { Linking } from 'react-native';
import { isAllowedToAsk, isAllowedToOpen } from './allowedSchemes';
import type { Links } from './types';

export const links: Links = {
  async open(url) {
    if (!isAllowedToOpen(url)) return false;
    try {
      await Linking.openURL(url);
      return true;
    } catch {
      // The platform's way to say that no app takes the link.
      return false;
    }
  },
  async canOpen(url) {
    if (!isAllowedToAsk(url)) return false;
    try {
      return await Linking.canOpenURL(url);
    } catch {
      return false;
    }
  },
};
