import type { PageHistory } from './types';

const LONGEST_STEP = 500;

interface HeldStep {
  onBack: () => void;
  /** The entry below, as the navigation library marks it. */
  pageId: unknown;
}

/** Browsers with a touch screen step back on a swipe, which over a picture is meant for the picture. */
function allowSwipes(isAllowed: boolean): void {
  for (const { style } of [document.documentElement, document.body]) {
    style.overscrollBehaviorX = isAllowed ? '' : 'none';
  }
}

interface EntryState {
  id?: unknown;
  /** Made for a held step: the same page as the entry below. */
  isHeldStep?: boolean;
}
const readState = (): EntryState => (history.state as EntryState | null) ?? {};
const readId = (): unknown => readState().id;

function createPageHistory(): PageHistory {
  let held: HeldStep | undefined;
  /** A step back of our own that the browser has not made yet. */
  let returning: { done: Promise<void>; finish: () => void } | undefined;

  // In the capture phase it comes before the navigation library, which would take any step for one
  // between its pages.
  window.addEventListener(
    'popstate',
    (event) => {
      if (returning) {
        event.stopImmediatePropagation();
        const { finish } = returning;
        returning = undefined;
        finish();
        return;
      }
      if (!held) {
        // Forwards to a step that nobody holds any more.
        if (!readState().isHeldStep) return;
        event.stopImmediatePropagation();
        stepBack();
        return;
      }
      const { onBack, pageId } = held;
      held = undefined;
      allowSwipes(true);
      // Several steps at once lead to another page, which the library opens.
      if (readId() === pageId) event.stopImmediatePropagation();
      onBack();
    },
    true,
  );

  function stepBack() {
    let finish = () => {};
    const done = new Promise<void>((resolve) => {
      finish = resolve;
    });
    returning = { done, finish };
    history.back();
  }

  // The page was loaded anew while the step was held. One press would seem to do nothing.
  if (readState().isHeldStep) stepBack();

  return {
    holdBack(onBack) {
      const step: HeldStep = { onBack, pageId: readId() };
      const push = () => history.pushState({ ...history.state, isHeldStep: true }, '');
      held = step;
      allowSwipes(false);
      // An entry made now would be the one that the step on its way leaves.
      if (returning) void returning.done.then(() => (held === step ? push() : undefined));
      else push();
      return () => {
        if (held !== step) return;
        held = undefined;
        allowSwipes(true);
        // Without an entry of its own there is nothing to go back from.
        if (!returning) stepBack();
      };
    },
    async whenFree() {
      await returning?.done;
    },
    async stepBackBy(goBack) {
      const step = new Promise<void>((resolve) => {
        window.addEventListener('popstate', () => resolve(), { once: true });
        // A page without an entry of its own leaves none behind.
        setTimeout(resolve, LONGEST_STEP);
      });
      goBack();
      await step;
    },
  };
}

export const pageHistory = createPageHistory();
