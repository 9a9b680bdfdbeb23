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

/** Address of the demo back end on this machine. */
export const DEMO_BACK_END = `http://localhost:${findPort()}`;
