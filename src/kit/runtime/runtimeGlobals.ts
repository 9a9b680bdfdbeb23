/** A value that the framework's start-up hands to the kit, kept for the life of the process. */
export interface RuntimeRegister<Value> {
  set: (value: Value) => void;
  get: () => Value;
}

/**
 * Each call closes over its own `current`, so registers share nothing.
 */
function register<Value>(initial: Value): RuntimeRegister<Value> {
  let current = initial;
  return {
    set: (value) => {
      current = value;
    },
    get: () => current,
  };
}

const unset = () => register<unknown>(undefined);

export const AppVersion = register('');
/**
 * A string is taken as well as a number; `initApp` puts it back to 0.
 */
export const FocusedSectionId = register<number | string>(0);
export const EpgAndroidNativeInstance = register<unknown>(null);
export const EPGyAxis = unset();
export const EPGxAxis = unset();
export const FirstFocusableItem = register<unknown>('');
export const IsTablet = register(false);
/**
 * Undefined until `getMergedRuntimeConfig` has run; before that, `getRuntimeConfig` throws for
 * whatever key it is asked.
 */
export const RuntimeConfig = register<Record<string, unknown> | undefined>(undefined);
export const FocusedPackshotRef = unset();
export const DynamicBottomBarHeight = register<number | undefined>(undefined);
export const PlaybackStarted = unset();

let focusedPageTags = new Map<string, unknown>();

export const LastFocusedPageTags = {
  set: (pageKey: string, tag: unknown) => {
    focusedPageTags.set(pageKey, tag);
  },
  get: (pageKey: string) => focusedPageTags.get(pageKey),
  clear: () => {
    focusedPageTags = new Map();
  },
};

let layoutScrollViews: Record<string, unknown> = {};

export const LayoutScrollView = {
  set: (key: string, value: unknown) => {
    // Writes into the very object that `get` hands out, so whoever holds it sees the change.
    layoutScrollViews[key] = value;
  },
  get: () => layoutScrollViews,
  clear: () => {
    // A new object takes the place of the old one: a result of `get` from before keeps its entries
    // and misses later ones, so it has to be fetched again.
    layoutScrollViews = {};
  },
};

interface DrawerItemRef {
  current: unknown;
  tag: unknown;
  route: unknown;
}

const tvDrawer: { menuItemRefs: DrawerItemRef[] } = { menuItemRefs: [] };

export const TvDrawer = {
  set: (index: number, current: unknown, tag: unknown, route: unknown) => {
    // Items may register in any order; setting index 2 first gives a list of length 3 with two
    // empty places.
    tvDrawer.menuItemRefs[index] = { current, tag, route };
  },
  get: () => tvDrawer,
  clear: () => {
    // Here the holder stays and only its list is replaced, so a result of `get` from before shows
    // the emptied list.
    tvDrawer.menuItemRefs = [];
  },
};
