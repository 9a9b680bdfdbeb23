import vm from 'node:vm';

/** Values that `__RUNTIME_KIND` has in react-native-worklets. */
export const KIND = { react: 1, ui: 2 };

type Call = (...values: unknown[]) => unknown;

/** One of the two script engines, with ways to make values of its own. */
export interface ScriptEngine {
  kind: number;
  globals: Record<string, Call>;
  make: {
    object: () => Record<string, unknown>;
    array: () => unknown[];
    map: () => Map<unknown, unknown>;
    set: () => Set<unknown>;
    error: (name: string, message: string, stack: unknown) => unknown;
    expression: (pattern: string, flags: string) => unknown;
  };
}

export const createEngine = (context: vm.Context, kind: number): ScriptEngine => ({
  kind,
  globals: context as unknown as Record<string, Call>,
  make: vm.runInContext(
    `({
      object: () => ({}),
      array: () => [],
      map: () => new Map(),
      set: () => new Set(),
      error: (name, message, stack) => Object.assign(new Error(message), { name, stack }),
      expression: (pattern, flags) => new RegExp(pattern, flags),
    })`,
    context,
  ),
});

type Unpack = (engine: ScriptEngine) => unknown;

const once = (unpack: Unpack): Unpack => {
  const made = new Map<ScriptEngine, unknown>();
  return (engine) => {
    if (!made.has(engine)) made.set(engine, unpack(engine));
    return made.get(engine);
  };
};

/** Values on their way from one engine to the other, after SharedItems/Serializable. */
export class Serializables {
  private readonly unpacks = new WeakMap<object, Unpack>();

  add<Value extends object>(value: Value, unpack: Unpack): Value {
    this.unpacks.set(value, unpack);
    return value;
  }

  make(unpack: Unpack): object {
    return this.add({ __serializableRef: true }, unpack);
  }

  has(value: unknown): value is object {
    return Object(value) === value && this.unpacks.has(value as object);
  }

  read(value: unknown, engine: ScriptEngine): unknown {
    // Such as a gap in a list.
    if (value === undefined) return undefined;
    if (!this.has(value)) throw new Error(`This isn't serializable: ${String(value)}`);
    return this.unpacks.get(value)?.(engine);
  }

  /** The functions that make one of each kind, as both engines have them. */
  get makers(): Record<string, (...values: never[]) => object> {
    const read = (value: unknown, engine: ScriptEngine) => this.read(value, engine);
    const same = (value: unknown) => this.make(() => value);
    const readObject = (fields: object, engine: ScriptEngine) => {
      const object = engine.make.object();
      for (const [key, value] of Object.entries(fields)) object[key] = read(value, engine);
      return object;
    };
    const makeObject = (fields: object, isKept = false) => {
      const unpack: Unpack = (engine) => readObject(fields, engine);
      return this.make(isKept ? once(unpack) : unpack);
    };
    return {
      String: same,
      Number: same,
      Boolean: same,
      BigInt: same,
      Undefined: () => same(undefined),
      Null: () => same(null),
      HostObject: same,
      Object: makeObject,
      Array: (values: unknown[]) =>
        this.make((engine) => {
          const array = engine.make.array();
          for (const value of values) array.push(read(value, engine));
          return array;
        }),
      Map: (keys: unknown[], values: unknown[]) =>
        this.make((engine) => {
          const map = engine.make.map();
          keys.forEach((key, index) => {
            map.set(read(key, engine), read(values[index], engine));
          });
          return map;
        }),
      Set: (values: unknown[]) =>
        this.make((engine) => {
          const set = engine.make.set();
          for (const value of values) set.add(read(value, engine));
          return set;
        }),
      Error: (name: string, message: string, stack: unknown) =>
        this.make(({ make }) => make.error(name, message, stack)),
      RegExp: (pattern: string, flags: string) =>
        this.make(({ make }) => make.expression(pattern, flags)),
      Worklet: (fields: object) =>
        this.make(once((engine) => engine.globals.__valueUnpacker?.(readObject(fields, engine)))),
      /** Elsewhere only its name arrives, which can be sent back. */
      NonWorkletFunction: (act: Call, name: string | undefined) => {
        const unpack = once((engine) => {
          if (engine.kind === KIND.react) return act;
          const guard = engine.globals.__remoteFunctionUnpacker?.(name) as object;
          return this.add(guard, unpack);
        });
        return this.make(unpack);
      },
    };
  }
}
