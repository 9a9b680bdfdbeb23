/*
 * Joins the favourites context to the questions and messages around it. Saving and switching
 * devices go through a question on the page's modal, while a reset is sent at once. Saves and
 * resets run through send, which reports failures itself, and copying tells its result in a
 * pop-up.
 */
import { t } from '@/base/translations';
import type { FavoriteDevice } from '@/models/rules/favoriteDevices';
import { usePageModal } from '@/shared/pages';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { useConfirmationModal } from '@/ui';
import { PopUp } from './copy/PopUp';
import { SaveQuestion, useSending } from './unsavedEdits';
import { useReturnFromFavorites } from './useReturnFromFavorites';

/** What the pages about favourites do with the list that they edit, and what they ask before. */
export function useFavoriteEditor() {
  const pageModal = usePageModal();
  const { setModalContent, whenFree } = useConfirmationModal();
  const send = useSending();
  const returnToPage = useReturnFromFavorites();
  const { title, dataChanged, ...editor } = useFavoriteSettingsContext((context) => ({
    title: context.activeDevice?.title ?? '',
    dataChanged: context.dataChanged,
    save: context.save,
    reset: context.reset,
    copyTo: context.copyTo,
    setActiveDevice: context.setActiveDevice,
    closeList: context.closeList,
  }));

  const close = () => setModalContent(null);

  // SaveQuestion calls close before it runs an answer. Without onDiscard, choosing not to save
  // only closes the question and leaves the edits as they are.
  const ask = (onSave: () => void, onDiscard?: () => void) =>
    pageModal.setModalContent(
      <SaveQuestion title={title} onSave={onSave} onDiscard={onDiscard} onClose={close} />,
      close,
    );

  return {
    save: () =>
      ask(async () => {
        // A failed request gives false instead of throwing, so the viewer then stays on the page.
        if (await send(editor.save)) returnToPage();
      }),

    reset: () => send(editor.reset),

    async copyTo(device: FavoriteDevice) {
      // Both outcomes turn into a text, so a failed copy reaches the same pop-up and doesn't
      // reject.
      const result = await editor.copyTo(device).then(
        () => `${t('SETTINGS.FAVOURITE_CHANNELS_COPY_SUCCESS')} ${device.title}`,
        () => t('SETTINGS.FAVOURITE_CHANNELS_COPY_FAILED'),
      );
      // The viewer may have gone on to a question.
      await whenFree();
      setModalContent(<PopUp title={result} onConfirm={close} />, close);
    },

    openDevice(device: FavoriteDevice, isOpen: boolean) {
      editor.closeList();
      if (isOpen) return;
      const open = () => editor.setActiveDevice(device);
      if (!dataChanged) {
        open();
        return;
      }
      // Either answer leads to the other device, but after "save" only if the request succeeded.
      ask(async () => {
        if (await send(editor.save)) open();
      }, open);
    },
  };
}
