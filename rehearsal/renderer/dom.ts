import { findPlace } from './place.ts';
import type { Renderer } from './renderer.ts';
import { makeFamily, makeNode, type Props, readText, type ShadowNode } from './shadowTree.ts';

type Report = (...numbers: number[]) => void;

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
    getChildNodes: (node: ShadowNode) => tree.current(node).children.map(handleOf),
    getParentNode: (node: ShadowNode) => handleOf(tree.current(node).parent),
    getTextContent: (node: ShadowNode) => readText(tree.current(node)),
  };
}
