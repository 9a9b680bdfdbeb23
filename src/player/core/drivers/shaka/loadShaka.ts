import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';

export type Shaka = typeof shaka;

let loading: Promise<Shaka> | undefined;

async function fetchShaka(): Promise<Shaka> {
  const { default: engine } = await import('shaka-player/dist/shaka-player.compiled-es2021');
  engine.polyfill.installAll();
  return engine;
}

/** The engine is large and comes with the player, not with the first page. */
export function loadShaka(): Promise<Shaka> {
  loading ??= fetchShaka().catch((error) => {
    // The next load tries again.
    loading = undefined;
    throw error;
  });
  return loading;
}
