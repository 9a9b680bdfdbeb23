import type { LaunchQuery } from './types';

export const launchQuery: LaunchQuery = {
  load: async () => {},
  get: () => new URLSearchParams(location.search),
};
