import { Linking } from 'react-native';
import type { LaunchQuery } from './types';

let query = '';

export const launchQuery: LaunchQuery = {
  async load() {
    const address = await Linking.getInitialURL();
    query = address?.split('?')[1] ?? '';
  },
  get: () => new URLSearchParams(query),
};
