import type { Journal } from '../phone/journal.ts';
import type { Renderer } from '../renderer/renderer.ts';
import type { Props, ShadowNode } from '../renderer/shadowTree.ts';

interface Update {
  shadowNodeWrapper: ShadowNode;
  updates: Props;
}

/** What animations may do to views, after UIRuntimeDecorator.cpp of react-native-reanimated. */
export const createAnimationGlobals = (renderer: Renderer) => ({
  _updateProps(updates: Update[]) {
    for (const { shadowNodeWrapper, updates: props } of updates)
      renderer.setProps(shadowNodeWrapper, props);
  },
  _maybeFlushUIUpdatesQueue() {},
  _getAnimationTimestamp: () => performance.now(),
});

/** `__reanimatedModuleProxy`, after ReanimatedModuleProxy.cpp */
export function createReanimated(journal: Journal): object {
  const proxy: Record<string, unknown> = {
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
    getSettledUpdates: () => [],
    // No gesture or scroll reaches the animations.
    registerEventHandler: () => 1,
    unregisterEventHandler() {},
    setCSSEventHandler() {},
    configureLayoutAnimationBatch() {},
    setShouldAnimateExitingForTag() {},
    markNodeAsRemovable() {},
    unmarkNodeAsRemovable() {},
    setViewStyle() {},
  };
  return new Proxy(proxy, {
    get: (target, key) =>
      key in target || typeof key !== 'string'
        ? Reflect.get(target, key)
        : () => journal.refuse(`__reanimatedModuleProxy.${key}`),
  });
}
