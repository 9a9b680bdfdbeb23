// Lint of the import graph: upward imports, and cycles, in both worlds: as phones resolve files and
// as browsers do. The linter's own rules don't see what a `.web` file imports.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { isDevelopment, isKeptFromViewers, judgeImport } from './layers.ts';

const ROOT = process.cwd();
/**
 * Group 1 is set for `import type` and `export type`, group 2 holds the target of a static import
 * or export, group 3 that of `import()` or `require()`. With `import { type A }` group 1 stays
 * empty, so it counts as an import of values.
 */
const IMPORT =
  /(?:^|\n)\s*(?:import|export)\s+(type\s+)?(?:[^'";]*?\sfrom\s+)?['"]([^'"]+)['"]|\b(?:import|require)\(\s*['"]([^'"]+)['"]\s*\)/g;

const listFiles = (folder: string): string[] =>
  readdirSync(join(ROOT, folder), { withFileTypes: true }).flatMap((entry) => {
    const path = `${folder}/${entry.name}`;
    if (entry.isDirectory()) return listFiles(path);
    return /\.tsx?$/.test(path) && !/\.test\.tsx?$/.test(path) ? [path] : [];
  });

const isFile = (path: string) =>
  existsSync(join(ROOT, path)) && statSync(join(ROOT, path)).isFile();

/**
 * Turns `@/kit/theme` into `src/kit/theme` and relative targets into paths from the root. Packages
 * give undefined and so never enter the graph.
 */
function resolve(from: string, target: string, suffixes: string[]): string | undefined {
  const base = target.startsWith('@/')
    ? `src/${target.slice(2)}`
    : target.startsWith('.')
      ? relative(ROOT, join(ROOT, dirname(from), target))
      : undefined;
  if (!base) return undefined;
  if (isFile(base)) return base;
  const endings = suffixes.flatMap((suffix) => [`${suffix}.ts`, `${suffix}.tsx`]);
  // The order of the suffixes decides: for browsers `./player` tries `player.web.ts` and
  // `player.web.tsx`, then `player.ts` and `player.tsx`, and only then the index files of a
  // folder.
  return [...endings.map((end) => base + end), ...endings.map((end) => `${base}/index${end}`)].find(
    isFile,
  );
}

interface Edge {
  to: string;
  /** Gone when the program runs, or reached only later: it closes no cycle. */
  isLoose: boolean;
  isType: boolean;
}

function readEdges(file: string, suffixes: string[]): Edge[] {
  // Lines that are wholly a comment go first, or an import in one would count as an edge.
  const text = readFileSync(join(ROOT, file), 'utf8').replace(/^\s*\/\/.*$/gm, '');
  return [...text.matchAll(IMPORT)].flatMap(([, type, fixed, called]) => {
    const to = resolve(file, fixed ?? called ?? '', suffixes);
    return to ? [{ to, isLoose: Boolean(type ?? called), isType: Boolean(type) }] : [];
  });
}

/**
 * Searches depth first. `path` holds the files still being visited, `done` those whose imports led
 * to no cycle, so that shared files aren't walked again for each importer.
 */
function findCycle(graph: Map<string, Edge[]>): string[] | undefined {
  const done = new Set<string>();
  const path: string[] = [];
  const visit = (file: string): string[] | undefined => {
    // With a, b and c on the path, reaching b again gives b, c, b.
    if (path.includes(file)) return [...path.slice(path.indexOf(file)), file];
    if (done.has(file)) return undefined;
    path.push(file);
    for (const { to, isLoose } of graph.get(file) ?? []) {
      const cycle = isLoose ? undefined : visit(to);
      if (cycle) return cycle;
    }
    path.pop();
    done.add(file);
    return undefined;
  };
  for (const file of graph.keys()) {
    const cycle = visit(file);
    if (cycle) return cycle;
  }
  return undefined;
}

/** The way from the entry to the first file that a viewer's build must not carry. */
function findCarried(graph: Map<string, Edge[]>): string[] | undefined {
  // Maps each file found to the way that led there. A Map's loop also visits entries added
  // meanwhile, so the search goes breadth first and the first way to a file is a shortest one.
  const ways = new Map([['index.ts', ['index.ts']]]);
  // Files found on the way join the end of the row.
  for (const [file, way] of ways) {
    if (isKeptFromViewers(file)) return way;
    for (const { to, isType } of graph.get(file) ?? []) {
      // Unlike in the search for cycles, imports that are only called later count here.
      if (!isType && !isDevelopment(to) && !ways.has(to)) ways.set(to, [...way, to]);
    }
  }
  return undefined;
}

const WORLDS = {
  phones: ['.android', '.ios', '.native', ''],
  browsers: ['.web', ''],
};

const files = ['index.ts', ...listFiles('src')];
/**
 * A set, as a fault found in both worlds is to be named once.
 */
const faults = new Set<string>();
for (const [world, suffixes] of Object.entries(WORLDS)) {
  const graph = new Map(files.map((file) => [file, readEdges(file, suffixes)]));
  for (const [file, edges] of graph) {
    for (const { to } of edges) {
      const fault = judgeImport(file, to);
      if (fault) faults.add(fault);
    }
  }
  const carried = findCarried(graph);
  if (carried) faults.add(`In a viewer's build on ${world}: ${carried.join(' -> ')}`);
  const cycle = findCycle(graph);
  if (cycle) faults.add(`Cycle on ${world}: ${cycle.join(' -> ')}`);
}

for (const fault of faults) console.error(fault);
if (faults.size > 0) process.exitCode = 1;
else console.log(`Layers: ${files.length} files, no upward import, no cycle`);
