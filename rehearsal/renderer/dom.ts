import { findPlace } from './place.ts';
import type { Renderer } from './renderer.ts';
import {
  isWithin,
  makeFamily,
  makeNode,
  type Props,
  readText,
  type ShadowNode,
} from './shadowTree.ts';

type Report = (...numbers: number[]) => void;

/** DOM.h */
const POSITION = { disconnected: 1, preceding: 2, following: 4, contains: 8, containedBy: 16 };

/** What elements offer beside the old `measure` functions, after NativeDOM.cpp. */
export function createDom(renderer: Renderer) {
  const { tree } = renderer;
  const place = (node: ShadowNode) => findPlace(renderer, node);
  const handleOf = (node: ShadowNode | undefined) => node?.family.instanceHandle ?? null;
  const measureInWindow = (node: ShadowNode, done: Report) => {
    const { pageX, pageY, width, height } = place(node);
    done(pageX, pageY, width, height);
  };
  return {
    linkRootNode: (rootTag: number, handle: unknown) =>
      makeNode(makeFamily(rootTag, 'RootView', handle), {}, []),
    measure(node: ShadowNode, done: Report) {
      const { x, y, width, height, pageX, pageY } = place(node);
      done(x, y, width, height, pageX, pageY);
    },
    measureInWindow,
    measureLayout(node: ShadowNode, relativeTo: ShadowNode, _fail: () => void, done: Report) {
      const [own, other] = [place(node), place(relativeTo)];
      done(own.pageX - other.pageX, own.pageY - other.pageY, own.width, own.height);
    },
    getBoundingClientRect(node: ShadowNode) {
      const { pageX, pageY, width, height } = place(node);
      return [pageX, pageY, width, height];
    },
    setNativeProps: (node: ShadowNode, props: Props) => renderer.setProps(node, props),
    isConnected: ({ family }: ShadowNode) => tree.find(family.tag) !== undefined,
    /** Where the other one stands, seen from the first. */
    compareDocumentPosition(node: ShadowNode, otherNode: ShadowNode) {
      const [own, other] = [tree.find(node.family.tag), tree.find(otherNode.family.tag)];
      if (!own || !other) return POSITION.disconnected;
      if (own === other) return 0;
      if (isWithin(other, own)) return POSITION.containedBy + POSITION.following;
      if (isWithin(own, other)) return POSITION.contains + POSITION.preceding;
      const first = tree.nodes.find((shown) => shown === own || shown === other);
      return first === own ? POSITION.following : POSITION.preceding;
    },
    getChildNodes: (node: ShadowNode) => tree.current(node).children.map(handleOf),
    getParentNode: (node: ShadowNode) => handleOf(tree.current(node).parent),
    getTextContent: (node: ShadowNode) => readText(tree.current(node)),
  };
}
