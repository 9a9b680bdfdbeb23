import type { HeldStepOptions, PageHistory } from './types';

const LONGEST_STEP = 500;

interface HeldStep extends HeldStepOptions {
  onBack: () => void;
  /** The page it was held on, as the navigation library marks its entry; set with an entry of its own. */
  page?: { id: unknown };
}

interface EntryState {
  id?: unknown;
  /**
   * How many steps are held where this entry is the present one. The library drops it from the last
   * entry of a page when that page comes back, so without it all of the page's steps are.
   */
  heldSteps?: number;
}
const readState = (): EntryState => (history.state as EntryState | null) ?? {};

/** Browsers with a touch screen step back on a swipe, which over a picture is meant for the picture. */
function allowSwipes(isAllowed: boolean): void {
  for (const { style } of [document.documentElement, document.body]) {
    style.overscrollBehaviorX = isAllowed ? '' : 'none';
  }
}

function createPageHistory(): PageHistory {
  /** The latest one last. */
  let held: HeldStep[] = [];
  /** Entries of steps that were given up and are still to be left. */
  let surplus = 0;
  /** Steps back of our own that the browser has not made yet. */
  let returning: { done: Promise<void>; finish: () => void } | undefined;
  /** The latest page that the navigation library knows to be on the screen. */
  let shownPage = readState().id;

  const isOf = (id: unknown) => (step: HeldStep) => step.page !== undefined && step.page.id === id;

  function changeHeld(next: HeldStep[]): void {
    held = next;
    allowSwipes(next.every(({ isCovered }) => isCovered));
  }

  function stepBack(count: number): void {
    let finish = () => {};
    const done = new Promise<void>((resolve) => {
      finish = resolve;
    });
    returning = { done, finish };
    history.go(-count);
  }

  function addEntry(step: HeldStep): void {
    const state = readState();
    const below = held.filter(isOf(state.id)).length;
    step.page = { id: state.id };
    shownPage = state.id;
    history.replaceState({ ...state, heldSteps: below }, '');
    history.pushState({ ...state, heldSteps: below + 1 }, '');
  }

  /** An entry made during a step back would be the one that this step leaves. */
  function catchUp(): void {
    if (returning) return;
    if (surplus > 0) {
      stepBack(surplus);
      surplus = 0;
      return;
    }
    for (const step of held) if (!step.page) addEntry(step);
  }

  // In the capture phase it comes before the navigation library, which would take any step for one
  // between its pages.
  window.addEventListener(
    'popstate',
    (event) => {
      const { id, heldSteps } = readState();
      if (returning) {
        // Forwards by several entries at once, the viewer has come to another page.
        if (id === shownPage) event.stopImmediatePropagation();
        shownPage = id;
        const { finish } = returning;
        returning = undefined;
        finish();
        catchUp();
        return;
      }
      const ofPage = held.filter(isOf(id));
      const remaining = heldSteps ?? ofPage.length;
      if (remaining > ofPage.length) {
        // Forwards to a step that nobody holds any more.
        event.stopImmediatePropagation();
        stepBack(remaining - ofPage.length);
        return;
      }
      shownPage = id;
      const isLeft = (step: HeldStep) =>
        ofPage.includes(step) ? ofPage.indexOf(step) >= remaining : !step.isCovered;
      const left = held.filter(isLeft);
      if (left.length === 0) return;
      // Several steps at once may lead to another page, which the library opens.
      if (left.every((step) => ofPage.includes(step) && !step.isCovered?.())) {
        event.stopImmediatePropagation();
      }
      changeHeld(held.filter((step) => !left.includes(step)));
      for (const { onBack } of left.reverse()) onBack();
    },
    true,
  );

  // The page was loaded anew while steps were held. As many presses would seem to do nothing.
  const { heldSteps = 0 } = readState();
  if (heldSteps > 0) stepBack(heldSteps);

  return {
    holdBack(onBack, options) {
      const step: HeldStep = { ...options, onBack };
      changeHeld([...held, step]);
      catchUp();
      return () => {
        if (!held.includes(step)) return;
        changeHeld(held.filter((other) => other !== step));
        // From another page there is no way to its entry.
        if (isOf(readState().id)(step)) surplus += 1;
        catchUp();
      };
    },
    async whenFree() {
      while (returning) await returning.done;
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
    guardApp() {
      const ask = (event: Event) => event.preventDefault();
      window.addEventListener('beforeunload', ask);
      return () => window.removeEventListener('beforeunload', ask);
    },
  };
}

export const pageHistory = createPageHistory();
