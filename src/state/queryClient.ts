import { QueryClient } from '@tanstack/react-query';

/**
 * The app's one query cache. It asks only when it is told to: the connector tries again by itself, knows
 * best whether there is a network, and a viewer who comes back finds the page as they left it.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      retry: false,
      refetchOnWindowFocus: false,
    },
  },
});
