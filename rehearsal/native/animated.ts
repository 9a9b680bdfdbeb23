// Animations that native code drives, after NativeAnimatedNodesManager.kt. Only their ends are shown,
// each after its real duration.
import type { Renderer } from '../renderer/renderer.ts';
import type { Props, ShadowNode } from '../renderer/shadowTree.ts';

type Tag = number;
type Finish = (result: { finished: boolean; value: number; offset: number }) => void;

interface Config {
  type: string;
  value?: number;
  offset?: number;
  input?: Tag | Tag[];
  modulus?: number;
  min?: number;
  max?: number;
  inputRange?: number[];
  outputRange?: (number | string)[];
  style?: Record<string, Tag>;
  props?: Record<string, Tag>;
  transforms?: { type: string; property: string; nodeTag: Tag; value: unknown }[];
}

interface AnimatedNode {
  config: Config;
  value: number;
  offset: number;
  parent?: Tag;
  view?: Tag;
}

interface Animation {
  type: string;
  toValue?: number;
  frames?: number[];
  iterations?: number;
}

interface EventMapping {
  nativeEventPath: string[];
  animatedValueTag: Tag;
}

const FRAMES_A_SECOND = 60;
/** Springs and decays end when they come to rest. */
const SPRING = 400;

function interpolate({ inputRange = [], outputRange = [] }: Config, x: number) {
  const above = inputRange.findIndex((value) => value >= x);
  const index = above < 0 ? inputRange.length - 1 : Math.max(1, above);
  const [from = 0, to = 0] = inputRange.slice(index - 1, index + 1);
  const [first, last] = outputRange.slice(index - 1, index + 1);
  if (typeof first !== 'number' || typeof last !== 'number') return x >= to ? last : first;
  const share = (x - from) / (to - from || 1);
  return first + (last - first) * Math.min(1, Math.max(0, share));
}

export function createAnimated(renderer: Renderer, emit: (name: string, event: object) => void) {
  const nodes = new Map<Tag, AnimatedNode>();
  const running = new Map<number, { tag: Tag; end: Finish; timer?: NodeJS.Timeout }>();
  const listened = new Set<Tag>();
  const events: { view: Tag; name: string; mapping: EventMapping }[] = [];

  const numberOf = (tag: Tag | undefined): number => Number(readValue(tag));

  function readValue(tag: Tag | undefined): unknown {
    const node = tag === undefined ? undefined : nodes.get(tag);
    if (!node) return 0;
    const { config } = node;
    const inputs = [config.input ?? []].flat().map(numberOf);
    switch (config.type) {
      case 'value':
        return node.value + node.offset;
      case 'interpolation':
        return interpolate(config, numberOf(node.parent));
      case 'addition':
        return inputs.reduce((sum, value) => sum + value);
      case 'subtraction':
        return inputs.reduce((rest, value) => rest - value);
      case 'multiplication':
        return inputs.reduce((product, value) => product * value);
      case 'division':
        return inputs.reduce((rest, value) => rest / value);
      case 'modulus':
        return (inputs[0] ?? 0) % (config.modulus ?? 1);
      case 'diffclamp':
        return Math.min(config.max ?? 0, Math.max(config.min ?? 0, inputs[0] ?? 0));
      case 'style':
        return Object.fromEntries(
          Object.entries(config.style ?? {}).map(([name, part]) => [name, readValue(part)]),
        );
      case 'transform':
        return config.transforms?.map(({ type, property, nodeTag, value }) => ({
          [property]: type === 'animated' ? readValue(nodeTag) : value,
        }));
      case 'props':
        return Object.fromEntries(
          Object.entries(config.props ?? {}).flatMap(([name, part]) =>
            name === 'style' ? Object.entries(readValue(part) as Props) : [[name, readValue(part)]],
          ),
        );
      default:
        throw new Error(`Animations of the type "${config.type}" aren't played`);
    }
  }

  function showValues() {
    for (const [tag, { view }] of nodes) {
      const shown = view === undefined ? undefined : renderer.tree.find(view);
      if (shown) shown.family.animated = readValue(tag) as Props;
    }
  }

  function setValue(tag: Tag, value: number) {
    const node = nodes.get(tag);
    if (!node) return;
    node.value = value;
    if (listened.has(tag)) {
      emit('onAnimatedValueUpdate', { tag, value, offset: node.offset });
    }
    showValues();
  }

  function stop(id: number) {
    const animation = running.get(id);
    if (!animation) return;
    clearTimeout(animation.timer);
    running.delete(id);
    animation.end({ finished: false, value: numberOf(animation.tag), offset: 0 });
  }

  renderer.scrolled = ({ family }: ShadowNode, event: object) => {
    for (const { view, name, mapping } of events) {
      if (view !== family.tag || !/scroll$/i.test(name)) continue;
      const read = (value: unknown, key: string) => (value as Record<string, unknown>)?.[key];
      setValue(mapping.animatedValueTag, Number(mapping.nativeEventPath.reduce(read, event)));
    }
  };

  const change = (tag: Tag, act: (node: AnimatedNode) => void) => {
    const node = nodes.get(tag);
    if (node) act(node);
    showValues();
  };

  return {
    startOperationBatch() {},
    finishOperationBatch: showValues,
    addListener() {},
    removeListeners() {},
    createAnimatedNode(tag: Tag, config: Config) {
      nodes.set(tag, { config, value: config.value ?? 0, offset: config.offset ?? 0 });
    },
    updateAnimatedNodeConfig: (tag: Tag, config: Config) =>
      change(tag, (node) => {
        node.config = config;
      }),
    getValue: (tag: Tag, done: (value: number) => void) => done(numberOf(tag)),
    startListeningToAnimatedNodeValue: (tag: Tag) => void listened.add(tag),
    stopListeningToAnimatedNodeValue: (tag: Tag) => void listened.delete(tag),
    connectAnimatedNodes: (parent: Tag, child: Tag) =>
      change(child, (node) => {
        node.parent = parent;
      }),
    disconnectAnimatedNodes() {},
    startAnimatingNode(id: number, tag: Tag, animation: Animation, end: Finish) {
      for (const [other, { tag: moved }] of running) if (moved === tag) stop(other);
      // It goes round for ever.
      if (animation.iterations === -1) return void running.set(id, { tag, end });
      const value = animation.toValue ?? numberOf(tag);
      const duration =
        animation.type === 'frames'
          ? ((animation.frames?.length ?? 0) * 1000) / FRAMES_A_SECOND
          : SPRING;
      const timer = setTimeout(() => {
        running.delete(id);
        setValue(tag, value);
        end({ finished: true, value, offset: 0 });
      }, duration);
      running.set(id, { tag, end, timer });
    },
    stopAnimation: stop,
    setAnimatedNodeValue: setValue,
    setAnimatedNodeOffset: (tag: Tag, offset: number) =>
      change(tag, (node) => {
        node.offset = offset;
      }),
    flattenAnimatedNodeOffset: (tag: Tag) =>
      change(tag, (node) => {
        node.value += node.offset;
        node.offset = 0;
      }),
    extractAnimatedNodeOffset: (tag: Tag) =>
      change(tag, (node) => {
        node.offset += node.value;
        node.value = 0;
      }),
    connectAnimatedNodeToView: (tag: Tag, view: Tag) =>
      change(tag, (node) => {
        node.view = view;
      }),
    disconnectAnimatedNodeFromView(tag: Tag, view: Tag) {
      delete nodes.get(tag)?.view;
      const shown = renderer.tree.find(view);
      if (shown) delete shown.family.animated;
    },
    restoreDefaultValues() {},
    dropAnimatedNode: (tag: Tag) => void nodes.delete(tag),
    addAnimatedEventToView: (view: Tag, name: string, mapping: EventMapping) =>
      void events.push({ view, name, mapping }),
    removeAnimatedEventFromView(view: Tag, name: string, tag: Tag) {
      const index = events.findIndex(
        (event) =>
          event.view === view && event.name === name && event.mapping.animatedValueTag === tag,
      );
      if (index >= 0) events.splice(index, 1);
    },
  };
}
