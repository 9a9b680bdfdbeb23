/*
 * Shows an ItemNotice for a lost connection, with the choice to go back or try again.
 */
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import { ItemNotice } from './ItemNotice';

interface NoNetworkDialogProps {
  item: ItemModel;
  onClose: () => void;
  onBack: () => void;
  /**
   * Only reports the press; the dialog neither checks the network nor closes itself.
   */
  onRetry: () => void;
}

export const NoNetworkDialog = ({ item, onClose, onBack, onRetry }: NoNetworkDialogProps) => (
  <ItemNotice
    item={item}
    heading={t('COMMON.INFORMATION_MSG')}
    message={t('COMMON.NETWORK_DISCONNECTED_MSG')}
    onClose={onClose}
    actions={[
      { title: t('COMMON.BACK'), onPress: onBack, testID: 'notice_back_button' },
      { title: t('COMMON.RETRY'), onPress: onRetry, testID: 'retry_button' },
    ]}
  />
);
