// Who may import whom. A file imports from its own row or from rows below it, and a feature never
// imports another feature. The first folder that fits a file counts.
export const ROWS: readonly (readonly [folder: string, row: number])[] = [
  ['index.ts', 8],
  ['src/app/startUp', 8],
  ['src/navigation', 7],
  ['src/features', 6],
  ['src/player/screen', 6],
  ['src/player', 5],
  ['src/kit/access', 5],
  ['src/ui/kit', 5],
  ['src/ui/content', 4.3],
  ['src/ui/components', 4.2],
  ['src/ui/foundation', 4.1],
  ['src/app/store', 3],
  ['src/app/manager', 3],
  ['src/models/contexts', 3],
  ['src/data', 2],
  ['src/models', 2],
  ['src/app', 1],
  ['src/platform', 1],
];

export const findRow = (file: string): number | undefined =>
  ROWS.find(([folder]) => file === folder || file.startsWith(`${folder}/`))?.[1];

const findFeature = (file: string): string | undefined =>
  /^src\/features\/([^/]+)\//.exec(file)?.[1];

/** Why `from` must not import `to`, or nothing. */
export function judgeImport(from: string, to: string): string | undefined {
  const fromRow = findRow(from);
  const toRow = findRow(to);
  if (fromRow === undefined) return `${from} lies in no layer`;
  if (toRow === undefined) return to.startsWith('src/') ? `${to} lies in no layer` : undefined;
  if (toRow > fromRow) return `${from} (row ${fromRow}) imports ${to} (row ${toRow})`;
  const feature = findFeature(from);
  const other = findFeature(to);
  if (feature && other && feature !== other) return `${from} imports another feature: ${to}`;
  return undefined;
}
