import type { Journal } from '../phone/journal.ts';
import type { Renderer } from './renderer.ts';
import { moveScroll } from './scrolling.ts';
import type { ShadowNode } from './shadowTree.ts';

type Command = (renderer: Renderer, node: ShadowNode, values: unknown[]) => void;

/** PagerViewViewManager.kt, RNCPagerViewComponentView.mm: both tell once the page has come to rest. */
const setPage: Command = (renderer, node, [page]) => {
  const position = Number(page);
  node.family.page = position;
  setTimeout(() => {
    renderer.send(node, 'topPageScroll', { position, offset: 0 });
    renderer.send(node, 'topPageSelected', { position });
    renderer.send(node, 'topPageScrollStateChanged', { pageScrollState: 'idle' });
  });
};

const COMMANDS: [viewName: RegExp, commands: Record<string, Command>][] = [
  [
    /ScrollView$/,
    {
      scrollTo: (renderer, node, [x, y]) => moveScroll(renderer, node, Number(x), Number(y)),
      scrollToEnd: (renderer, node) =>
        moveScroll(renderer, node, Number.MAX_SAFE_INTEGER, Number.MAX_SAFE_INTEGER),
    },
  ],
  [/ViewPager$/, { setPage, setPageWithoutAnimation: setPage }],
  [
    /TextInput/,
    {
      focus: (renderer, node) => renderer.focus(node),
      blur: (renderer, node) => renderer.blur(node),
      // The text comes back as a prop at once.
      setTextAndSelection() {},
    },
  ],
];

/** What the app asks a single view for. */
export function runCommand(
  renderer: Renderer,
  node: ShadowNode,
  name: string,
  values: unknown[],
  journal: Journal,
): void {
  const { viewName } = node.family;
  const command = COMMANDS.find(([pattern]) => pattern.test(viewName))?.[1][name];
  if (!command) journal.refuse(`${viewName}.${name}`);
  command(renderer, node, values);
}
