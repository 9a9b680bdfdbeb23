export interface KeyedItem {
  key?: string | number | null;
}

/** One column of the list. */
export interface ItemPair<Item> {
  key: string;
  items: readonly [first: Item | undefined, second?: Item];
}

/**
 * Texts keep their quotes and an item without a key is named by its place. Keys that were only
 * joined would take "a" and "bc" for "ab" and "c".
 */
const getKey = (items: readonly (KeyedItem | undefined)[], place: number): string =>
  JSON.stringify(items.map((item, index) => (item?.key ? String(item.key) : place + index)));

function createPair<Item extends KeyedItem>(
  data: readonly Item[],
  place: number,
  isAlone = false,
): ItemPair<Item> {
  const items = [data[place], isAlone ? undefined : data[place + 1]] as const;
  return { key: getKey(items, place), items };
}

function pairFrom<Item extends KeyedItem>(data: readonly Item[], start: number): ItemPair<Item>[] {
  const count = Math.ceil(Math.max(data.length - start, 0) / 2);
  return Array.from({ length: count }, (_, index) => createPair(data, start + 2 * index));
}

/** Two items in each column, the upper one first. */
export const pairUpData = <Item extends KeyedItem>(data: readonly Item[]): ItemPair<Item>[] =>
  pairFrom(data, 0);

/** The first item has a column of its own, even when there is none. */
export const highlightAndPairUpData = <Item extends KeyedItem>(
  data: readonly Item[],
): ItemPair<Item>[] => [createPair(data, 0, true), ...pairFrom(data, 1)];

/** The first, third, fifth item. */
export const getOddData = <Item>(data: readonly Item[]): Item[] =>
  data.filter((_, index) => index % 2 === 0);

export const getEvenData = <Item>(data: readonly Item[]): Item[] =>
  data.filter((_, index) => index % 2 === 1);
