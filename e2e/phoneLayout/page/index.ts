// Runs in the page. Each tree is one layout: the app, and what lies over it through a portal.
import type { Box, MeasureRequest } from '../engine/engine.ts';
import { compare, type Difference } from './compare.ts';
import { findElement, findRoot, TAG, walk } from './fibers.ts';
import { clearRoom, createMeasure, type Measure } from './measure.ts';
import { readTree, type ViewNode } from './readTree.ts';
import { writeStyle } from './writeStyle.ts';

export { findNestedScrolling } from './nestedScrolling.ts';

interface Tree {
  nodes: ViewNode[];
  /** By their number in the engine; number 0 is the window. */
  list: (ViewNode | undefined)[];
  measures: Map<number, Measure>;
}

let trees: Tree[] = [];

function writeTree({ nodes, list, measures }: Tree): string[] {
  const size = { width: innerWidth, height: innerHeight };
  const commands = ['node 0 -1 0', ...writeStyle(0, size)];
  const write = (node: ViewNode, parent: number) => {
    const id = list.push(node) - 1;
    const isMeasured = node.kind === 'text' || node.kind === 'input';
    commands.push(`node ${id} ${parent} ${Number(isMeasured)}`);
    commands.push(...writeStyle(id, node.style, node.element));
    if (isMeasured) measures.set(id, createMeasure(node));
    for (const child of node.children) write(child, id);
  };
  for (const node of nodes) write(node, 0);
  return [...commands, `layout ${size.width} ${size.height}`];
}

/** The commands for each tree. */
export function read(): string[][] {
  const root = findRoot();
  const portals = [...walk(root)].filter(
    (fiber) => fiber.tag === TAG.portal && findElement(fiber)?.checkVisibility(),
  );
  trees = [root, ...portals].map((fiber) => ({
    nodes: readTree(fiber),
    list: [undefined],
    measures: new Map(),
  }));
  return trees.map(writeTree);
}

export function measure(tree: number, [id = 0, width = 0, mode = 0]: MeasureRequest): string {
  return trees[tree]?.measures.get(id)?.(width, mode).join(' ') ?? '0 0';
}

/** Ends what `read` began. */
export function findDifferences(boxes: Box[][]): Difference[] {
  clearRoom();
  return trees.flatMap(({ nodes, list }, tree) => {
    const known = new Map<ViewNode, Box>();
    for (const [id, node] of list.entries()) {
      const box = boxes[tree]?.[id];
      if (node && box) known.set(node, box);
    }
    return compare(nodes, known);
  });
}
