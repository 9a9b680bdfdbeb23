/** Texts by slug of a menu entry or by id of a page row. */
export type LabelTable = Readonly<Record<string, string>>;

function replaceLabels(node: unknown, table: LabelTable | undefined, key: 'slug' | 'id'): void {
  if (!node || !table || typeof node !== 'object') return;
  const record = node as Record<string, unknown>;
  const name = record[key];
  if (typeof name === 'string' && Object.hasOwn(table, name)) record.label = table[name];
  for (const value of Object.values(record)) replaceLabels(value, table, key);
}

/** Both change the given documents in place, so they are meant for copies. */
export const replaceLabelsForMenu = (node: unknown, table?: LabelTable) =>
  replaceLabels(node, table, 'slug');
export const replaceLabelsForPage = (node: unknown, table?: LabelTable) =>
  replaceLabels(node, table, 'id');
