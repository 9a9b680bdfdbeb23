const DEFAULT_PORT = Number(process.env.EXPO_PUBLIC_DEMO_PORT) || 8787;

/**
 * Journeys run side by side, each with a demo back end on a port of its own, against one build.
 * A build for viewers has no such back end and drops the look-up.
 */
const findPort = (): number => {
  if (process.env.EXPO_PUBLIC_FACES === 'off') return DEFAULT_PORT;
  const port = (globalThis as { __demoPort?: unknown }).__demoPort;
  return typeof port === 'number' ? port : DEFAULT_PORT;
};

/** The machine that it runs on, as a phone in the same network may have to call it. */
export const DEMO_HOST =
  (process.env.EXPO_PUBLIC_FACES !== 'off' && process.env.EXPO_PUBLIC_DEMO_HOST) || 'localhost';

export const DEMO_BACK_END = `http://${DEMO_HOST}:${findPort()}`;
