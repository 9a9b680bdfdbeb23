// react-native-reanimated runs its animations in a second script engine, on the main thread. This is
// the native code between the two, after JSIWorkletsModuleProxy.cpp and WorkletRuntimeDecorator.cpp.
import vm from 'node:vm';
import type { Timers } from '../phone/globals.ts';
import type { Journal } from '../phone/journal.ts';
import { createEngine, KIND, type ScriptEngine, Serializables } from './serializables.ts';

type Call = (...values: unknown[]) => unknown;

const FRAME = 16;

interface Synchronizable {
  value: unknown;
  isFixed: boolean;
}

export class Worklets {
  /** Of the second engine. */
  readonly ui = vm.createContext({});
  private readonly values = new Serializables();
  private readonly react: ScriptEngine;
  private readonly main: ScriptEngine;
  private readonly timers: Timers;
  private readonly journal: Journal;
  private readonly shared = new WeakMap<object, Synchronizable>();
  private readonly jobs: Call[] = [];

  constructor(context: vm.Context, timers: Timers, journal: Journal) {
    this.timers = timers;
    this.journal = journal;
    this.react = createEngine(context, KIND.react);
    this.main = createEngine(this.ui, KIND.ui);
    const makers = Object.entries(this.values.makers).map(([name, make]) => [
      `_createSerializable${name}`,
      make,
    ]);
    Object.assign(this.ui, Object.fromEntries(makers), {
      global: this.ui,
      __RUNTIME_KIND: KIND.ui,
      __RUNTIME_NAME: 'UI',
      _WORKLET: true,
      __DEV__: false,
      __workletsModuleProxy: this.createProxy(this.main),
      _createSerializableSynchronizable: (value: unknown) => value,
      _toString: String,
      _log: (text: unknown) => journal.note(String(text)),
      performance: { now: () => performance.now() },
      HermesInternal: { enqueueJob: (job: Call) => void this.jobs.push(job) },
      __drainMicrotasks: () => this.drain(),
      __nativeRequestAnimationFrame: (draw: Call) =>
        timers.start(() => this.enter(() => draw(performance.now())), FRAME, [], false),
    });
  }

  private drain(): void {
    for (let job = this.jobs.shift(); job; job = this.jobs.shift()) job();
  }

  private enter<Result>(act: () => Result): Result {
    const result = act();
    this.drain();
    return result;
  }

  private later(act: () => void): void {
    this.timers.start(act, 0, [], false);
  }

  /** `__workletsModuleProxy`, which each engine has for itself. */
  createProxy(engine = this.react): object {
    const { values, shared } = this;
    const makers = Object.entries(values.makers).map(([name, make]) => [
      `createSerializable${name}`,
      make,
    ]);
    const run = (worklet: unknown, passed: unknown[] = []) =>
      this.enter(() => (values.read(worklet, this.main) as Call)(...passed));
    const state = (value: object) => shared.get(value) as Synchronizable;
    const get = (value: object) => {
      const { value: held, isFixed } = state(value);
      return isFixed ? held : values.read(held, engine);
    };
    const set = (value: object, next: unknown) => {
      state(value).value = next;
    };
    const proxy: Record<string, unknown> = {
      ...Object.fromEntries(makers),
      loadUnpackersWithCode: (...parts: string[]) => {
        // Code, its place and its source map in turn.
        for (let index = 0; index < parts.length; index += 3)
          vm.runInContext(parts[index] ?? '', this.ui)();
      },
      createSerializableLEGACY: (fields: object, source: unknown) =>
        values.has(source) ? source : values.makers.Object?.(fields as never),
      createShareable: (
        host: number,
        initial: unknown,
        _isAtOnce: boolean,
        decorateHost: unknown,
        decorateGuest: unknown,
      ) => {
        let hosted: unknown;
        const reference = values.make((reader) => {
          if (reader.kind === KIND.react) return reference;
          hosted ??= reader.globals.__shareableHostUnpacker?.(
            values.read(initial, reader),
            values.read(decorateHost, reader),
          );
          return hosted;
        });
        if (host !== KIND.ui || !decorateGuest) this.journal.refuse('createShareable');
        return reference;
      },
      createSynchronizable: (value: unknown, isFixed: boolean) => {
        const held = { value, isFixed };
        const copies = new Map<ScriptEngine, unknown>();
        const own = {};
        shared.set(own, held);
        return values.add(own, (reader) => {
          if (reader === engine) return own;
          if (!copies.has(reader)) {
            const copy = reader.make.object();
            shared.set(copy, held);
            copies.set(reader, reader.globals.__synchronizableUnpacker?.(copy, isFixed));
          }
          return copies.get(reader);
        });
      },
      synchronizableGetDirty: get,
      synchronizableGetBlocking: get,
      synchronizableSetDirty: set,
      synchronizableSetBlocking: set,
      synchronizableLock() {},
      synchronizableUnlock() {},
      scheduleOnUI: (worklets: unknown, passed: unknown) =>
        this.later(() => {
          const list = values.read(worklets, this.main) as Call[];
          const all = values.read(passed, this.main) as unknown[][];
          for (const [index, worklet] of list.entries())
            this.enter(() => worklet(...(all[index] ?? [])));
        }),
      runOnUISync: (worklet: unknown) => {
        const result = run(worklet);
        return values.has(result) ? values.read(result, engine) : undefined;
      },
      scheduleOnRN: (act: unknown, passed: unknown) =>
        this.later(() => {
          const all = passed === undefined ? [] : (values.read(passed, this.react) as unknown[]);
          (values.read(act, this.react) as Call)(...all);
        }),
      reportFatalErrorOnJS: (message: string, stack: string) =>
        this.journal.fault(`In an animation: ${message} ${stack}`),
      getStaticFeatureFlag: () => false,
      setDynamicFeatureFlag() {},
      getUIRuntimeHolder: () => ({}),
      getUISchedulerHolder: () => ({}),
    };
    return new Proxy(proxy, {
      get: (target, key) =>
        key in target || typeof key !== 'string'
          ? Reflect.get(target, key)
          : () => this.journal.refuse(`__workletsModuleProxy.${key}`),
    });
  }
}
