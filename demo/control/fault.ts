/** A request to the control interface that is not understood. */
export class ControlFault extends Error {}

interface Kinds {
  string: string;
  number: number;
  boolean: boolean;
}

export function readOptional<Kind extends keyof Kinds>(
  values: Record<string, unknown>,
  name: string,
  kind: Kind,
): Kinds[Kind] | undefined {
  if (!Object.hasOwn(values, name)) return undefined;
  const value = values[name];
  if (!isKind(value, kind)) throw new ControlFault(`"${name}" must be a ${kind}`);
  return value;
}

function isKind<Kind extends keyof Kinds>(value: unknown, kind: Kind): value is Kinds[Kind] {
  return typeof value === kind;
}

/** A misspelt name would otherwise leave a test without the rule it counts on. */
export function checkNames(values: Record<string, unknown>, known: readonly string[]): void {
  const unknown = Object.keys(values).find((name) => !known.includes(name));
  if (unknown !== undefined) throw new ControlFault(`"${unknown}" is not known here`);
}

export function readObject(body: unknown): Record<string, unknown> {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw new ControlFault('The body must be a JSON object');
  }
  return { ...body };
}
