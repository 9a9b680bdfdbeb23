import type { ItemModel } from '@/models/items';
import { SignInDialog } from '@/shared/notice/SignInDialog';
import type { PartnerPress } from './usePartnerPress';

/** Partners know signed-in viewers only. */
export function askToSignIn({ modal }: PartnerPress, item: ItemModel) {
  modal.setModalContent(<SignInDialog item={item} close={() => modal.setModalContent(null)} />);
}
