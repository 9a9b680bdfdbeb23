import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback, useEffect, useEffectEvent } from 'react';
import type { StoreApi } from 'zustand';
import { t } from '@/base/translations';
import { FavoriteSettingsContext } from '@/state/contexts';
import { type ReportedError, useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import type { FavoriteSettingsValue } from '@/state/contexts/favoriteSettingsStore';
import { ConfirmationModal, type ConfirmationModalContextValue, useConfirmationModal } from '@/ui';

interface SaveQuestionProps {
  /** Of the device whose list was edited. */
  title: string;
  onSave: () => void;
  onDiscard?: () => void;
  onClose: () => void;
}

/** Asks about edits that are not saved. Any answer closes it first. */
export function SaveQuestion({ title, onSave, onDiscard, onClose }: SaveQuestionProps) {
  const after = (answer?: () => void) => () => {
    onClose();
    answer?.();
  };
  return (
    <ConfirmationModal
      header={t('SETTINGS.FAV_CHNLS_SAVE_CHANGES_H')}
      message={t('SETTINGS.FAV_CHNLS_SAVE_CHANGES_TXT').replace('""', () => `"${title}"`)}
      confirmLabel={t('COMMON.BTN_SAVE')}
      cancelLabel={t('COMMON.BTN_DONT_SAVE')}
      onConfirm={after(onSave)}
      onCancel={after(onDiscard)}
      onClose={onClose}
    />
  );
}

/** The editor has several pages, and nobody leaves it who goes from one to another. */
const editor = {
  pagesShown: 0,
  /** While the question lies over another page. */
  closeQuestion: () => {},
  enter() {
    editor.pagesShown += 1;
    // A browser's back button leads back to the edits, which are as they were.
    editor.closeQuestion();
  },
  leave() {
    editor.pagesShown -= 1;
  },
  holdQuestion(close: () => void) {
    editor.closeQuestion = close;
    return () => {
      editor.closeQuestion = () => {};
    };
  },
};

function QuestionAfterwards(props: SaveQuestionProps) {
  const close = useEffectEvent(props.onClose);
  useEffect(() => editor.holdQuestion(() => close()), []);
  return <SaveQuestion {...props} />;
}

interface Surroundings {
  store: StoreApi<FavoriteSettingsValue>;
  modal: ConfirmationModalContextValue;
  setError: (report: ReportedError) => void;
}

/** Sends what changes a list, and tells whether that has succeeded. */
async function send(request: () => Promise<void>, surroundings: Surroundings): Promise<boolean> {
  const closeErrorModalCallback = () => void askIfLeft(surroundings);
  try {
    await request();
  } catch (error) {
    surroundings.setError({ error, screenId: 'favoriteSettings', closeErrorModalCallback });
    return false;
  }
  void askIfLeft(surroundings);
  return true;
}

/** Asks whoever has left the editor about edits that no request has saved. */
async function askIfLeft(surroundings: Surroundings): Promise<void> {
  const { store, modal } = surroundings;
  const isWanted = () => {
    const { dataChanged, pending } = store.getState();
    // After these two it is asked anew.
    const isBeingSent = pending === 'save' || pending === 'reset';
    return editor.pagesShown === 0 && dataChanged && !isBeingSent;
  };
  // The next page, which may be one of the editor's, comes in this turn.
  await new Promise((resolve) => setTimeout(resolve, 0));
  if (!isWanted()) return;
  await modal.whenFree();
  if (!isWanted()) return;
  const { activeDevice, save, restore } = store.getState();
  const close = () => modal.setModalContent(null);
  // The page's own modal would have closed with it.
  modal.setModalContent(
    <QuestionAfterwards
      title={activeDevice?.title ?? ''}
      onSave={() => void send(save, surroundings)}
      onDiscard={restore}
      onClose={close}
    />,
    close,
  );
}

function useSurroundings(): Surroundings {
  const store = use(FavoriteSettingsContext);
  const modal = useConfirmationModal();
  const { setError } = useAppErrorHandler();
  return { store, modal, setError };
}

export function useSending() {
  const surroundings = useSurroundings();
  return (request: () => Promise<void>) => send(request, surroundings);
}

/** For each page of the editor: whoever leaves it with edits is asked about them, over the next page. */
export function useEditorPage() {
  const { store, modal, setError } = useSurroundings();
  useFocusEffect(
    useCallback(() => {
      editor.enter();
      return () => {
        editor.leave();
        void askIfLeft({ store, modal, setError });
      };
    }, [store, modal, setError]),
  );
}
