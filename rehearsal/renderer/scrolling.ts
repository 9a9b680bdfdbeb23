import type { Renderer } from './renderer.ts';
import type { ShadowNode } from './shadowTree.ts';

export const isScrollView = ({ family }: ShadowNode): boolean =>
  /ScrollView$/.test(family.viewName);

const clamp = (value: number, most: number) => Math.min(Math.max(value, 0), Math.max(most, 0));

/** Moves the content and tells as ReactScrollViewHelper.kt and RCTScrollViewComponentView.mm do. */
export function moveScroll(renderer: Renderer, node: ShadowNode, x: number, y: number): void {
  renderer.layOut();
  const { frame, scroll } = node.family;
  // On iPhones the sign of a refresh stands before it.
  const content = node.children.at(-1)?.family.frame ?? frame;
  const next = {
    x: clamp(x, content.width - frame.width),
    y: clamp(y, content.height - frame.height),
  };
  if (next.x === scroll.x && next.y === scroll.y) return;
  node.family.scroll = next;
  const event = {
    contentOffset: next,
    contentSize: { width: content.width, height: content.height },
    layoutMeasurement: { width: frame.width, height: frame.height },
    contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
    zoomScale: 1,
  };
  setTimeout(() => {
    renderer.scrolled(node, event);
    for (const type of ['topScroll', 'topMomentumScrollEnd']) renderer.send(node, type, event);
  });
}
