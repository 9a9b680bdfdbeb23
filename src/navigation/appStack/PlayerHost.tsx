import { lazy, Suspense, useEffect, useState } from 'react';
import { useStore } from '@/state/store';

const loadPlayer = () => import('@/features/player/AppPlayer');
const AppPlayer = lazy(loadPlayer);

/** The app has drawn its first page by then, and has asked for its pictures. */
const REST_AFTER_START = 3000;

/** A build for viewers drops the panel with this branch. */
const PlayPanel =
  process.env.EXPO_PUBLIC_FACES === 'off'
    ? null
    : lazy(() => import('@/features/player/developmentPage/PlayPanel'));

const isPanelAsked = () =>
  typeof location !== 'undefined' && new URLSearchParams(location.search).has('play');

/** Mounts the player with the first thing to play: it is no part of the first load. */
export function PlayerHost() {
  const isOpen = useStore((store) => Boolean(store.playerData));
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);

  useEffect(() => {
    // Where it can't be had now, the press on play asks again.
    const timer = setTimeout(() => loadPlayer().catch(() => {}), REST_AFTER_START);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <Suspense fallback={null}>{PlayPanel && isPanelAsked() ? <PlayPanel /> : null}</Suspense>
      <Suspense fallback={null}>{wasOpen ? <AppPlayer /> : null}</Suspense>
    </>
  );
}
