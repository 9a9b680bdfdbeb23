import type { ItemModel } from '@/models/items';
import { getRecord } from '../tiles/tileInputs';

interface ListedRecord {
  id?: number | string;
  category?: string;
  completedInPercentage?: number;
}

/** Tells the places of a rail apart. An entry that was watched further is another one. */
export function getListId(item: ItemModel, index: number): string {
  const { id, category, completedInPercentage } = getRecord<ListedRecord>(item);
  const listId = id && category ? `${id}-${category}` : String(index);
  return completedInPercentage ? `${listId}-${completedInPercentage}` : listId;
}
