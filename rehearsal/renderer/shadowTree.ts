export type Props = Record<string, unknown>;

export interface Frame {
  /** Within the parent. */
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What all copies of a node share. */
export interface Family {
  readonly tag: number;
  readonly viewName: string;
  readonly instanceHandle: unknown;
  frame: Frame;
  /** How far its content is moved, for scroll views. */
  scroll: { x: number; y: number };
  /** The page that is shown, for pagers. */
  page?: number;
  /** Props that were set past React. */
  direct: Props;
  /** What animations of the native driver show in place of its props. */
  animated?: Props;
}

/** As React makes them: never changed once shown, only copied. */
export interface ShadowNode {
  /** How react-native-worklets knows what belongs to native code, and is passed on as it is. */
  readonly REANIMATED_MAGIC_KEY: true;
  readonly family: Family;
  props: Props;
  children: ShadowNode[];
  /** Known once the node is shown. */
  parent?: ShadowNode;
}

export const makeNode = (family: Family, props: Props, children: ShadowNode[]): ShadowNode => ({
  REANIMATED_MAGIC_KEY: true,
  family,
  props,
  children,
});

export const makeFamily = (tag: number, viewName: string, instanceHandle: unknown): Family => ({
  tag,
  viewName,
  instanceHandle,
  frame: { x: 0, y: 0, width: 0, height: 0 },
  scroll: { x: 0, y: 0 },
  direct: {},
});

export function* walk(nodes: Iterable<ShadowNode>): Generator<ShadowNode> {
  for (const node of nodes) {
    yield node;
    yield* walk(node.children);
  }
}

export function* ancestors(node: ShadowNode): Generator<ShadowNode> {
  for (let next = node.parent; next; next = next.parent) yield next;
}

export const isWithin = (node: ShadowNode, outer: ShadowNode): boolean =>
  node === outer || [...ancestors(node)].includes(outer);

export const isText = ({ family }: ShadowNode): boolean => family.viewName === 'RCTText';

export const readText = ({ family, props, children }: ShadowNode): string =>
  family.viewName === 'RCTRawText' ? String(props.text ?? '') : children.map(readText).join('');

/** What is on the screen, for each surface that runs. */
export class ShadowTree {
  readonly roots = new Map<number, ShadowNode[]>();
  private readonly shown = new Map<number, ShadowNode>();

  show(rootTag: number, nodes: ShadowNode[]): void {
    this.roots.set(rootTag, nodes);
    this.index();
  }

  remove(rootTag: number): void {
    this.roots.delete(rootTag);
    this.index();
  }

  get nodes(): Generator<ShadowNode> {
    return walk([...this.roots.values()].flat());
  }

  /** The copy that is on the screen now. */
  current(node: ShadowNode): ShadowNode {
    return this.shown.get(node.family.tag) ?? node;
  }

  find(tag: number): ShadowNode | undefined {
    return this.shown.get(tag);
  }

  private index(): void {
    this.shown.clear();
    const add = (node: ShadowNode, parent?: ShadowNode) => {
      node.parent = parent;
      this.shown.set(node.family.tag, node);
      for (const child of node.children) add(child, node);
    };
    for (const nodes of this.roots.values()) for (const node of nodes) add(node);
  }
}
