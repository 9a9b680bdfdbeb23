/*
 * Keeps the item that the panel shows, loads its details and lays them out in one column. Pressing
 * a related film replaces the item in place, without a new page.
 */
import { useState } from 'react';
import type { ItemModel } from '@/models/items';
import type { DetailsPopupProps } from '@/shared/details/DetailsPopup';
import { DetailsContent } from './content/DetailsContent';
import { useDetails } from './item/useDetails';

export function DetailsPanelContent({
  item,
  onClose,
}: Pick<DetailsPopupProps, 'item' | 'onClose'>) {
  // The prop is only the starting value.
  const [shown, setShown] = useState<ItemModel>(item);
  const details = useDetails(shown, { onGone: onClose });
  return (
    <DetailsContent
      isPanel
      details={details}
      handed={shown}
      updateItem={(isForced) => void details.updateItem(isForced)}
      onGone={onClose}
      onMoviePress={setShown}
    />
  );
}
