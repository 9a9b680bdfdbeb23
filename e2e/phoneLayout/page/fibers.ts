// What this reads of React's own tree.
export interface Fiber {
  tag: number;
  type: unknown;
  elementType: unknown;
  stateNode: unknown;
  memoizedProps: Record<string, unknown> | null;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
}

export const TAG = { portal: 4, element: 5, forwardRef: 11 };

const findValue = (element: Element, prefix: string): Fiber | undefined => {
  const key = Object.keys(element).find((name) => name.startsWith(prefix));
  return key ? (element as unknown as Record<string, Fiber>)[key] : undefined;
};

export function findRoot(): Fiber {
  const container = document.getElementById('root');
  const fiber = container && findValue(container, '__reactContainer$');
  if (!fiber) throw new Error('The app is not there');
  // Of React's two trees, the one on the screen.
  return (fiber.stateNode as { current: Fiber }).current;
}

export const findFiber = (element: Element) => findValue(element, '__reactFiber$');

/** In the order of the page. */
export function* walk(fiber: Fiber): Generator<Fiber> {
  yield fiber;
  for (let child = fiber.child; child; child = child.sibling) yield* walk(child);
}

export function findElement(fiber: Fiber): HTMLElement | undefined {
  for (const { tag, stateNode } of walk(fiber)) {
    if (tag === TAG.element) return stateNode as HTMLElement;
  }
  return undefined;
}

/** The beginning of an element's text, without the glyphs of icon fonts. */
export const readText = (element: HTMLElement) =>
  element.textContent
    .replace(/[\s\p{Co}]+/gu, ' ')
    .trim()
    .slice(0, 40);
