import type { Device } from '../phone/device.ts';
import { findOffset, findPlace, isModal, shownProps } from './place.ts';
import type { Renderer } from './renderer.ts';
import { isScrollView, moveScroll } from './scrolling.ts';
import { ancestors, isWithin, type Props, readText, type ShadowNode, walk } from './shadowTree.ts';

export interface Point {
  x: number;
  y: number;
}

/** Finds what is to be pressed, as it is drawn now. */
type Look = () => Promise<ShadowNode | undefined>;

const MIDDLE = { x: 0.5, y: 0.5 };

const TAP = 60;
const AFTER_TAP = 20;
/** Between two looks at something that may be moving. */
const REST = 30;
const REST_LIMIT = 60_000;
/** Until the app has drawn what a scroll brings in. */
const AFTER_SCROLL = 60;

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** A native stack draws its top page only, and what lies under a see-through one. */
function isCovered(node: ShadowNode): boolean {
  if (node.parent?.family.viewName !== 'RNSScreenStack') return false;
  const above = node.parent.children.slice(node.parent.children.indexOf(node) + 1);
  return above.some((page) => !/^transparent/.test(String(page.props.stackPresentation)));
}

/** A pager shows one page at a time. */
function isOtherPage(node: ShadowNode): boolean {
  const pager = node.parent;
  if (pager?.family.viewName !== 'RNCViewPager') return false;
  return pager.children.indexOf(node) !== (pager.family.page ?? pager.props.initialPage ?? 0);
}

const isGone = (node: ShadowNode): boolean =>
  shownProps(node).display === 'none' ||
  node.props.activityState === 0 ||
  isCovered(node) ||
  isOtherPage(node);

export const isShown = (node: ShadowNode): boolean =>
  [node, ...ancestors(node)].every((one) => !isGone(one) && shownProps(one).opacity !== 0);

/** Views that only lay out have no native view, so touches go through (ViewShadowNode.cpp). */
function formsView({ family, props }: ShadowNode): boolean {
  if (!/^(RCT)?View$/.test(family.viewName)) return true;
  const shows = ['backgroundColor', 'testID', 'nativeID', 'transform', 'opacity', 'zIndex'];
  return (
    [...shows, 'accessible', 'focusable', 'elevation', 'overflow', 'boxShadow'].some(
      (name) => props[name] !== undefined && props[name] !== null && props[name] !== false,
    ) ||
    props.collapsable === false ||
    Object.keys(props).some((name) => /^border.*Width$|^on[A-Z]/.test(name))
  );
}

const clips = ({ family, props }: ShadowNode) =>
  isScrollView({ family } as ShadowNode) || ['hidden', 'scroll'].includes(String(props.overflow));

function isInside(node: ShadowNode, { x, y }: Point): boolean {
  const { width, height } = node.family.frame;
  const slop = (node.props.hitSlop ?? {}) as Record<string, number>;
  return (
    x >= -(slop.left ?? 0) &&
    y >= -(slop.top ?? 0) &&
    x < width + (slop.right ?? 0) &&
    y < height + (slop.bottom ?? 0)
  );
}

const zIndexOf = ({ props }: ShadowNode) => Number(props.zIndex ?? 0);

/**
 * Who takes a touch at this point of a view, as TouchTargetHelper.kt and RCTViewComponentView.mm
 * find it.
 */
function findTouched(node: ShadowNode, point: Point, device: Device): ShadowNode | undefined {
  const { pointerEvents } = node.props as Props;
  if (isGone(node) || pointerEvents === 'none') return undefined;
  if (device.model.system === 'ios' && shownProps(node).opacity === 0) return undefined;
  const isHit = isInside(node, point);
  if (clips(node) && !isHit) return undefined;
  if (pointerEvents !== 'box-only' && node.family.viewName !== 'RCTText') {
    const above = node.children
      .map((child, index) => ({ child, index }))
      .sort((a, b) => zIndexOf(b.child) - zIndexOf(a.child) || b.index - a.index);
    for (const { child } of above) {
      if (isModal(child)) continue;
      const offset = findOffset(child, node);
      const touched = findTouched(child, { x: point.x - offset.x, y: point.y - offset.y }, device);
      if (touched) return touched;
    }
  }
  return isHit && pointerEvents !== 'box-none' && formsView(node) ? node : undefined;
}

/** The newest modal lies over everything else. */
function findAt(renderer: Renderer, point: Point): ShadowNode | undefined {
  const roots = [...renderer.tree.roots.values()].flat();
  const modals = [...walk(roots)].filter((node) => isModal(node) && isShown(node));
  const layers = modals.length > 0 ? modals.slice(-1) : roots;
  return layers.map((layer) => findTouched(layer, point, renderer.device)).find(Boolean);
}

export const describe = (node: ShadowNode): string => {
  const { testID, nativeID, accessibilityLabel } = node.props;
  const name = testID ?? nativeID ?? accessibilityLabel ?? readText(node).slice(0, 60);
  return `${node.family.viewName} "${String(name)}"`;
};

/** Moves the scroll views around a view until it can be seen. */
async function bringIntoView(renderer: Renderer, node: ShadowNode): Promise<void> {
  for (const view of ancestors(renderer.tree.current(node))) {
    if (!isScrollView(view) || view.props.scrollEnabled === false) continue;
    const [own, frame] = [findPlace(renderer, node), findPlace(renderer, view)];
    const { scroll } = view.family;
    const overflows = (start: number, length: number, from: number, room: number) =>
      start < from || start + Math.min(length, room) > from + room;
    const isAside = overflows(own.pageX, own.width, frame.pageX, frame.width);
    const isBeyond = overflows(own.pageY, own.height, frame.pageY, frame.height);
    if (!isAside && !isBeyond) continue;
    const centre = (start: number, length: number, from: number, room: number) =>
      start - from - Math.max(0, room - length) / 2;
    moveScroll(
      renderer,
      view,
      scroll.x + (isAside ? centre(own.pageX, own.width, frame.pageX, frame.width) : 0),
      scroll.y + (isBeyond ? centre(own.pageY, own.height, frame.pageY, frame.height) : 0),
    );
    await wait(AFTER_SCROLL);
  }
}

/** A place within what the screen shows of a view. */
function findPoint(renderer: Renderer, node: ShadowNode, share: Point): Point {
  const { pageX, pageY, width, height } = findPlace(renderer, node);
  const { size } = renderer.device;
  const choose = (start: number, length: number, room: number, part: number) => {
    const from = Math.max(start, 0);
    return from + (Math.min(start + length, room) - from) * part;
  };
  return {
    x: choose(pageX, width, size.width, share.x),
    y: choose(pageY, height, size.height, share.y),
  };
}

/** Who takes the touch once the view has come to rest. React may draw it anew meanwhile. */
async function reach(renderer: Renderer, look: Look, share: Point) {
  const end = performance.now() + REST_LIMIT;
  let last: Point | undefined;
  let hindrance = 'What was to be pressed has gone';
  for (;;) {
    const wanted = await look();
    if (wanted) {
      await bringIntoView(renderer, wanted);
      const point = findPoint(renderer, wanted, share);
      const target = renderer.tree.current(wanted);
      const touched = findAt(renderer, point);
      const isReached = touched && isWithin(touched, target);
      const isAtRest = last && last.x === point.x && last.y === point.y;
      if (isReached && isAtRest) return { target, touched, ...point };
      const over = touched ? describe(touched) : 'Nothing';
      hindrance = `${over} takes the touch at ${point.x}, ${point.y} for ${describe(target)}`;
      last = point;
    }
    if (performance.now() > end) throw new Error(hindrance);
    await wait(REST);
  }
}

/** Touches the screen where a view is seen; fails when something else takes the touch. */
export async function press(renderer: Renderer, look: Look, share: Point = MIDDLE): Promise<void> {
  const { target, touched, x, y } = await reach(renderer, look, share);
  renderer.journal.note(`touches ${describe(touched)} for ${describe(target)}`);
  const touch = {
    identifier: 1,
    target: touched.family.tag,
    pageX: x,
    pageY: y,
    locationX: x - findPlace(renderer, touched).pageX,
    locationY: y - findPlace(renderer, touched).pageY,
    force: 1,
  };
  const tell = (type: string, isDown: boolean) => {
    const now = { ...touch, timestamp: Date.now() };
    renderer.send(renderer.tree.current(touched), type, {
      ...now,
      touches: isDown ? [now] : [],
      changedTouches: [now],
    });
  };
  tell('topTouchStart', true);
  await wait(TAP);
  tell('topTouchEnd', false);
  await wait(AFTER_TAP);
}
