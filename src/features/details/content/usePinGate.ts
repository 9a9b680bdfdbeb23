import type { ItemModel } from '@/models/items';
import { needsPin } from '@/models/rules/parentalControlRules';
import { useStoreApi } from '@/state/store';
import { useConfirmationModal } from '@/ui';

/** Gives what stands in front of the items that the details lead to: locked ones ask for the PIN. */
export function usePinGate() {
  const store = useStoreApi();
  const { setProtectedContent } = useConfirmationModal();
  return (item: ItemModel, open: () => void) => {
    if (needsPin(item, store.getState().parentalLockConfig)) setProtectedContent(item, open);
    else open();
  };
}
