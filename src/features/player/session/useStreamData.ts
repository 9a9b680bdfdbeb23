import { useEffect, useState } from 'react';
import { useStore as useZustand } from 'zustand';
import type { PlayRequest } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { useConfirmationModal } from '@/ui';
import { sendEndEvent } from '../reports/watchEvents';
import { createItemSession } from './itemSession';
import { showStreamFailure } from './streamFailure';

/** The stream of what is to be played, with what the viewer has to be asked or told before. */
export function useStreamData(playerData: PlayRequest) {
  const store = useStoreApi();
  const { setModalContent } = useConfirmationModal();
  const [requests] = useState(() => {
    const { appManager } = store.getState();
    const created = createItemSession({
      api: appManager.getApi(),
      getVideoProfile: () => store.getState().deviceStorageState.videoQualityProfile,
      isContinueWatchingEnabled: () => store.getState().continueWatchingEnabled,
      sendEndEvent,
      showFailure: (error, asked) => {
        const isOutdated = () =>
          !created.store.getState().modalDisplayed || !store.getState().playerData;
        void showStreamFailure(error, asked, { store, setModalContent, isOutdated });
      },
    });
    return created;
  });

  useEffect(() => {
    void requests.start(playerData);
  }, [requests, playerData]);
  useEffect(() => requests.end, [requests]);

  const { getStreamData, onContinueWatching, onRestart } = requests;
  return { ...useZustand(requests.store), getStreamData, onContinueWatching, onRestart };
}
