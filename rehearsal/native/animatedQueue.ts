/*
 * Replays a flat list of animation calls on the animated module. An entry is an operation number
 * followed by its arguments, and OPERATIONS gives the method name and argument count for that
 * number. The returned object keeps the direct methods as well, so single and batched calls act on
 * the same animated object.
 */
import type { createAnimated } from './animated.ts';
import type { ModuleTools } from './reactNative.ts';

type Animated = ReturnType<typeof createAnimated>;

/** In the order of `BatchExecutionOpCodes` in NativeAnimatedModule.kt, with how much each takes. */
const OPERATIONS: [name: keyof Animated, valueCount: number][] = [
  ['createAnimatedNode', 2],
  ['updateAnimatedNodeConfig', 2],
  ['getValue', 1],
  ['startListeningToAnimatedNodeValue', 1],
  ['stopListeningToAnimatedNodeValue', 1],
  ['connectAnimatedNodes', 2],
  ['disconnectAnimatedNodes', 2],
  ['startAnimatingNode', 3],
  ['stopAnimation', 1],
  ['setAnimatedNodeValue', 2],
  ['setAnimatedNodeOffset', 2],
  ['flattenAnimatedNodeOffset', 1],
  ['extractAnimatedNodeOffset', 1],
  ['connectAnimatedNodeToView', 2],
  ['disconnectAnimatedNodeFromView', 2],
  ['restoreDefaultValues', 1],
  ['dropAnimatedNode', 1],
  ['addAnimatedEventToView', 3],
  ['removeAnimatedEventFromView', 3],
];

/** Android takes all calls of a moment as one list, and answers by events. */
export function createAnimatedQueue(animated: Animated, emit: ModuleTools['emit']) {
  // The callback repeats the operation's first value in its event, which lets the receiver match
  // an answer to its request.
  const answers: Partial<Record<keyof Animated, (id: unknown) => unknown>> = {
    getValue: (tag) => (value: number) => emit('onNativeAnimatedModuleGetValue', { tag, value }),
    startAnimatingNode: (animationId) => (result: object) =>
      emit('onNativeAnimatedModuleAnimationFinished', [{ animationId, ...result }]),
  };
  return {
    ...animated,
    queueAndExecuteBatchedOperations(list: unknown[]) {
      for (let index = 0; index < list.length; ) {
        // Operation numbers start at 1. In [6, 4, 9] the 6 picks connectAnimatedNodes with the
        // values 4 and 9, and the index then moves on by 3.
        const [name, count] = OPERATIONS[Number(list[index]) - 1] ?? [];
        // Operations earlier in the list have already run when this throws.
        if (!name || !count) throw new Error(`No animation has the operation ${list[index]}`);
        const values = list.slice(index + 1, index + 1 + count);
        const answer = answers[name]?.(values[0]);
        (animated[name] as (...values: unknown[]) => void)(...values, answer);
        index += 1 + count;
      }
    },
  };
}
