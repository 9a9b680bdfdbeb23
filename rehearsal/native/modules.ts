/*
 * Gathers the native modules for the running system into one object that is looked up by name. The
 * fakes are built first, then each is guarded with the function names read from the packages'
 * sources, and a proxy answers the lookups. The animated module, the worklets and the journal are
 * created or taken once and shared. An unknown name gives null and is noted in the journal the
 * first time.
 */
import type { Context } from 'node:vm';
import type { Timers } from '../phone/globals.ts';
import type { Renderer } from '../renderer/renderer.ts';
import { createAnimationGlobals, createReanimated } from '../worklets/reanimated.ts';
import { Worklets } from '../worklets/worklets.ts';
import { createAnimated } from './animated.ts';
import { createAnimatedQueue } from './animatedQueue.ts';
import { createLibraryModules } from './libraries.ts';
import { createReactNativeModules, type ModuleTools } from './reactNative.ts';
import { readModuleNames } from './sources.ts';

interface Surroundings {
  context: Context;
  timers: Timers;
}

/** What the app finds under the name `nativeModuleProxy`. */
export function createNativeModules(
  tools: ModuleTools,
  renderer: Renderer,
  { context, timers }: Surroundings,
) {
  const { device, journal, emit } = tools;
  const isIos = device.model.system === 'ios';
  // The global appears in the context only once installTurboModule is called. A second call runs
  // create again and replaces it.
  const install = (name: string, create: () => object) => ({
    installTurboModule() {
      Object.assign(context, { [name]: create() });
      return true;
    },
  });
  const worklets = new Worklets(context, timers, journal);
  Object.assign(worklets.ui, createAnimationGlobals(renderer));
  const animated = createAnimated(renderer, emit);
  const fakes: Record<string, object | null> = {
    ...createReactNativeModules(tools),
    ...createLibraryModules(tools),
    ...(isIos
      ? { NativeAnimatedTurboModule: animated }
      : { NativeAnimatedModule: createAnimatedQueue(animated, emit) }),
    NativeDOMCxx: renderer.dom,
    WorkletsModule: {
      ...install('__workletsModuleProxy', () => worklets.createProxy()),
      start: () => true,
    },
    ReanimatedModule: install('__reanimatedModuleProxy', () => createReanimated(journal)),
  };
  const names = readModuleNames();
  // The guard throws if a fake has a key that its list of names lacks, so such a mistake stops the
  // setup itself. A module without a list passes only if it has no keys.
  const guarded = Object.fromEntries(
    Object.entries(fakes).map(([name, fake]) => [
      name,
      fake && journal.guard(name, fake, names.get(name) ?? []),
    ]),
  );
  const missing = new Set<string>();
  return new Proxy(guarded, {
    get(target, name) {
      // Symbols and inherited keys take this path too, without a note in the journal.
      if (typeof name !== 'string' || name in target) return Reflect.get(target, name);
      if (!missing.has(name)) journal.note(`no native module ${name}`);
      missing.add(name);
      return null;
    },
  });
}
