import { type ComponentType, lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { t } from '@/base/translations';
import { launchQuery } from '@/platform/launchQuery';
import { loadLatePages } from '@/shared/pages';
import { useStore, useStoreApi } from '@/state/store';
import { ConfirmationModal, loadIcons, useConfirmationModal } from '@/ui';

const loadPlayer = async () => (await import('@/features/player/AppPlayer')).default;

/** The app has drawn its first page by then, and has asked for its pictures. */
const REST_AFTER_START = 1500;

/** A build for viewers drops the panel with this branch. */
const PlayPanel =
  process.env.EXPO_PUBLIC_FACES === 'off'
    ? null
    : lazy(() => import('@/features/player/developmentPage/PlayPanel'));

const isPanelAsked = () => launchQuery.get().has('play');

/** The player from the first thing to play on. Browsers may have lost the network by then. */
function useLoadedPlayer(): ComponentType | null {
  const store = useStoreApi();
  const { setModalContent } = useConfirmationModal();
  const isOpen = useStore(({ playerData }) => Boolean(playerData));
  const [AppPlayer, setAppPlayer] = useState<ComponentType | null>(null);
  const isWanted = isOpen && !AppPlayer;

  const tellFailure = useEffectEvent(() => {
    const { playerData, setPlayerData } = store.getState();
    const close = () => setModalContent(null);
    setPlayerData(null);
    setModalContent(
      <ConfirmationModal
        icon="warning_yellow_black"
        header={t('COMMON.INFORMATION_MSG')}
        message={t('COMMON.NETWORK_DISCONNECTED_MSG')}
        confirmLabel={t('COMMON.RETRY')}
        cancelLabel={t('COMMON.BACK')}
        onConfirm={() => {
          close();
          setPlayerData(playerData);
        }}
        onCancel={close}
        onClose={close}
      />,
    );
  });
  useEffect(() => {
    if (!isWanted) return;
    let isCurrent = true;
    loadPlayer().then(
      (loaded) => isCurrent && setAppPlayer(() => loaded),
      () => isCurrent && tellFailure(),
    );
    return () => {
      isCurrent = false;
    };
  }, [isWanted]);

  return AppPlayer;
}

/** Mounts the player with the first thing to play: it is no part of the first load. */
export function PlayerHost() {
  const AppPlayer = useLoadedPlayer();

  useEffect(() => {
    const timer = setTimeout(async () => {
      await loadLatePages();
      void loadIcons();
      // Where it can't be had now, the press on play asks again.
      loadPlayer().catch(() => {});
    }, REST_AFTER_START);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <Suspense fallback={null}>{PlayPanel && isPanelAsked() ? <PlayPanel /> : null}</Suspense>
      {AppPlayer ? <AppPlayer /> : null}
    </>
  );
}
