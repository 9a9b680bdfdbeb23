/**
 * One folder, one layer, from the top down: a file imports from its own folder or from folders
 * further down this list, and a feature never imports another feature.
 */
export const LAYERS = [
  'index.ts',
  'src/startUp',
  'src/navigation',
  'src/features',
  'src/shared',
  'src/ui',
  'src/state',
  'src/data',
  'src/models',
  'src/player',
  'src/kit',
  'src/base',
  'src/platform',
] as const;

const findLayer = (file: string): number =>
  LAYERS.findIndex((folder) => file === folder || file.startsWith(`${folder}/`));

const findFeature = (file: string): string | undefined =>
  /^src\/features\/([^/]+)\//.exec(file)?.[1];

/** Why `from` must not import `to`, or nothing. */
export function judgeImport(from: string, to: string): string | undefined {
  const [upper, lower] = [findLayer(from), findLayer(to)];
  if (upper < 0) return `${from} lies in no layer`;
  if (lower < 0) return to.startsWith('src/') ? `${to} lies in no layer` : undefined;
  if (lower < upper) return `${from} imports upwards: ${to}`;
  const feature = findFeature(from);
  const other = findFeature(to);
  if (feature && other && feature !== other) return `${from} imports another feature: ${to}`;
  return undefined;
}
