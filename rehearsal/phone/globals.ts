import vm from 'node:vm';
import type { Device } from './device.ts';
import type { Journal } from './journal.ts';

type Act = (...values: unknown[]) => void;

interface Emitter {
  emit: (name: string, event: unknown) => void;
}

const FRAME = 16;
const LEVELS = ['log', 'info', 'warn', 'debug', 'trace', 'group', 'groupEnd', 'table'];

const write = (part: unknown): string => {
  if (part && typeof part === 'object') return (part as Error).stack ?? JSON.stringify(part);
  return String(part);
};

/** Timers that end with the phone, and tell what was thrown in them. */
export class Timers {
  private readonly running = new Map<number, NodeJS.Timeout>();
  private readonly journal: Journal;
  private lastId = 0;

  constructor(journal: Journal) {
    this.journal = journal;
  }

  start = (act: Act, delay: unknown, values: unknown[], repeats: boolean): number => {
    this.lastId += 1;
    const id = this.lastId;
    const run = () => {
      if (!repeats) this.running.delete(id);
      try {
        act(...values);
      } catch (error) {
        this.journal.fault(`Thrown: ${write(error)}`);
      }
    };
    const duration = Number(delay) || 0;
    this.running.set(id, repeats ? setInterval(run, duration) : setTimeout(run, duration));
    return id;
  };

  stop = (id: number): void => {
    clearTimeout(this.running.get(id));
    this.running.delete(id);
  };

  stopAll(): void {
    for (const id of [...this.running.keys()]) this.stop(id);
  }
}

/** Shifts the clock of the engine; timers keep their pace. */
const SHIFT_CLOCK = `(getShift) => {
  const SystemDate = Date;
  globalThis.Date = class extends SystemDate {
    constructor(...values) { super(...(values.length > 0 ? values : [globalThis.Date.now()])); }
    static now() { return SystemDate.now() + getShift(); }
  };
}`;

/**
 * Node.js has more than Hermes. What nothing in the packages shows to be there is taken away, so that
 * an app that needs it fails here and not on the first phone.
 */
const TAKE_AWAY = `() => {
  const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  const late = [
    [Intl, Object.getOwnPropertyNames(Intl).filter((name) => !known.includes(name))],
    [globalThis, ['Iterator', 'Temporal']],
    [Array, ['fromAsync']],
    [Map, ['groupBy']],
    [Object, ['groupBy']],
    [Promise, ['try', 'withResolvers']],
    [RegExp, ['escape']],
    [Set.prototype, ['union', 'intersection', 'difference', 'symmetricDifference', 'isSubsetOf',
      'isSupersetOf', 'isDisjointFrom']],
    [String.prototype, ['isWellFormed', 'toWellFormed']],
  ];
  for (const [owner, names] of late) for (const name of names) delete owner[name];
}`;

/** What React Native and its engine put into the global object before the bundle runs. */
export function createGlobals(context: vm.Context, device: Device, journal: Journal) {
  vm.runInContext(SHIFT_CLOCK, context)(() => device.clockShift);
  vm.runInContext(TAKE_AWAY, context)();
  const timers = new Timers(journal);
  const callable = new Map<string, () => Emitter>();
  const print =
    (level: string) =>
    (...parts: unknown[]) =>
      journal.note(`console.${level}: ${parts.map(write).join(' ')}`);
  const globals = {
    global: context,
    RN$Bridgeless: true,
    RN$registerCallableModule(name: string, create: () => Emitter) {
      let module: Emitter | undefined;
      callable.set(name, () => {
        module ??= create();
        return module;
      });
    },
    __nativeComponentRegistry__hasComponent: () => true,
    // Views that no JavaScript describes, as their own native side does (RNCMaskedViewManager).
    RN$LegacyInterop_UIManager_getConstants: () => ({ RNCMaskedView: { NativeProps: {} } }),
    console: {
      ...Object.fromEntries(LEVELS.map((level) => [level, print(level)])),
      error: (...parts: unknown[]) => journal.fault(`console.error: ${parts.map(write).join(' ')}`),
    },
    setTimeout: (act: Act, delay?: unknown, ...values: unknown[]) =>
      timers.start(act, delay, values, false),
    setInterval: (act: Act, delay?: unknown, ...values: unknown[]) =>
      timers.start(act, delay, values, true),
    clearTimeout: timers.stop,
    clearInterval: timers.stop,
    requestAnimationFrame: (act: Act) =>
      timers.start(() => act(performance.now()), FRAME, [], false),
    cancelAnimationFrame: timers.stop,
    performance: { now: () => performance.now() },
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (line: string) => journal.note(line),
    // Hermes has its own promises, and these.
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({}),
    },
    // The compiler of the engine (hermes-compiler) knows this one, but no TextDecoder.
    TextEncoder,
  };
  const emit = (name: string, event?: unknown) =>
    callable.get('RCTDeviceEventEmitter')?.().emit(name, event);
  return { globals, timers, emit };
}
