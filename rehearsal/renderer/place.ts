import type { Renderer } from './renderer.ts';
import type { Frame, Props, ShadowNode } from './shadowTree.ts';

export interface Place extends Frame {
  /** On the screen. */
  pageX: number;
  pageY: number;
}

export const isModal = ({ family }: ShadowNode): boolean => /ModalHostView$/.test(family.viewName);

/** With what animations show in place of the props. */
export const shownProps = (node: ShadowNode): Props => ({ ...node.props, ...node.family.animated });

/** Moves are all that matters for a touch: nothing stands enlarged or turned for long. */
function readMove(node: ShadowNode) {
  const { transform } = shownProps(node);
  const { width, height } = node.family.frame;
  const move = { x: 0, y: 0 };
  if (!Array.isArray(transform)) return move;
  const read = (value: unknown, whole: number) =>
    typeof value === 'string' ? (Number.parseFloat(value) * whole) / 100 : Number(value);
  for (const step of transform as Props[]) {
    if (step.translateX !== undefined) move.x += read(step.translateX, width);
    if (step.translateY !== undefined) move.y += read(step.translateY, height);
  }
  return move;
}

/** Where a child of this view begins, seen from the view. */
export function findOffset(child: ShadowNode, parent: ShadowNode | undefined) {
  const { frame } = child.family;
  // A modal is a window of its own.
  if (isModal(child) || !parent) return { x: 0, y: 0 };
  const move = readMove(child);
  const { scroll } = parent.family;
  return { x: frame.x + move.x - scroll.x, y: frame.y + move.y - scroll.y };
}

export function findPlace(renderer: Renderer, node: ShadowNode): Place {
  renderer.layOut();
  const shown = renderer.tree.current(node);
  const place = { ...shown.family.frame, pageX: 0, pageY: 0 };
  for (let next: ShadowNode | undefined = shown; next; next = next.parent) {
    const { x, y } = findOffset(next, next.parent);
    place.pageX += x;
    place.pageY += y;
    if (isModal(next)) break;
  }
  return place;
}
