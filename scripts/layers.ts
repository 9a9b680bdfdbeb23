/**
 * One folder, one layer, from the top down: a file imports from its own folder or from folders
 * further down this list, and a feature never imports another feature. The longest match counts, so
 * the row of a package holds what lies in none of its folders.
 */
const LAYERS = [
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
  'src/player/fullOverlay',
  'src/player/data',
  'src/player/timeline',
  'src/player/icons',
  'src/player/overlayState',
  'src/player/host',
  'src/player/ads',
  'src/player/hooks',
  'src/player/core',
  'src/kit',
  'src/kit/rails',
  'src/kit/access',
  'src/kit/controls',
  'src/kit/clients',
  'src/kit/primitives',
  'src/kit/theme',
  'src/kit/scrolling',
  'src/kit/settings',
  'src/kit/utilities',
  'src/kit/runtime',
  'src/kit/texts',
  'src/kit/guards',
  'src/kit/constants',
  'src/base',
  'src/platform',
] as const;

/**
 * Both packages hold more than the app draws. Its files may take only these folders, so that a
 * viewer's build carries nothing else.
 */
const PACKAGES = [
  {
    folder: 'src/kit',
    open: ['primitives', 'theme', 'scrolling', 'runtime', 'utilities', 'texts', 'constants'],
  },
  {
    folder: 'src/player',
    open: ['core', 'hooks', 'host', 'overlayState', 'timeline', 'ads'],
  },
];

/** Lie in open folders, and bring along all that an application built on the kit starts with. */
const START_OF_APPLICATIONS = ['src/kit/runtime/initApp.ts', 'src/kit/texts/english/index.ts'];

/** Never part of a viewer's build, so free to take anything. */
const DEVELOPMENT =
  /(^|\/)(developmentPage|kitPage|gallery|gallerySamples|testing)(\/|\.tsx?$)|^src\/startUp\/developmentPages/;

const isWithin = (file: string, folder: string) => file === folder || file.startsWith(`${folder}/`);

function findLayer(file: string): number {
  const matches = LAYERS.filter((folder) => isWithin(file, folder));
  const longest = matches.sort((one, other) => other.length - one.length)[0];
  return longest ? LAYERS.indexOf(longest) : -1;
}

const findFeature = (file: string): string | undefined =>
  /^src\/features\/([^/]+)\//.exec(file)?.[1];

const findPackage = (file: string) => PACKAGES.find(({ folder }) => isWithin(file, folder));

const isOpen = (file: string): boolean => {
  const owner = findPackage(file);
  return !owner || owner.open.some((one) => isWithin(file, `${owner.folder}/${one}`));
};

export const isDevelopment = (file: string): boolean => DEVELOPMENT.test(file);

/** What no way may lead to from the entry of a viewer's build, not even through an open folder. */
export const isKeptFromViewers = (file: string): boolean =>
  !isOpen(file) || START_OF_APPLICATIONS.includes(file);

/** What viewers never get may take from both packages, such as the player package's own overlay. */
const isClosed = (from: string, to: string): boolean =>
  !isOpen(to) && isOpen(from) && findPackage(from) !== findPackage(to) && !isDevelopment(from);

/** An index is the door for others; within the folder it would load all of it, or close a cycle. */
const isOwnIndex = (from: string, to: string): boolean =>
  to.endsWith('/index.ts') && isWithin(from, to.slice(0, -'/index.ts'.length));

/** Why `from` must not import `to`, or nothing. */
export function judgeImport(from: string, to: string): string | undefined {
  const [upper, lower] = [findLayer(from), findLayer(to)];
  if (upper < 0) return `${from} lies in no layer`;
  if (lower < 0) return to.startsWith('src/') ? `${to} lies in no layer` : undefined;
  if (lower < upper) return `${from} imports upwards: ${to}`;
  if (isClosed(from, to)) return `${from} takes what only its package may: ${to}`;
  if (isOwnIndex(from, to)) return `${from} imports the index of its own folder: ${to}`;
  const feature = findFeature(from);
  const other = findFeature(to);
  if (feature && other && feature !== other) return `${from} imports another feature: ${to}`;
  return undefined;
}
