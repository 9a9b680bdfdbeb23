import * as t from 'io-ts';
import { ApiTypeGuardError, ModelTypeGuardError } from './guardErrors';
import { reportProblems } from './reportProblems';

/** Fields of a record by name, or a guard that stands for the whole part. */
type Part = t.Props | t.Mixed;
type RequiredPart<Given> = Given extends t.Mixed
  ? Given
  : Given extends t.Props
    ? t.TypeC<Given>
    : never;
type OptionalPart<Given> = Given extends t.Mixed
  ? Given
  : Given extends t.Props
    ? t.PartialC<Given>
    : never;

const isGuard = (part: Part): part is t.Mixed => typeof part.decode === 'function';

/**
 * The codec library looks at a record in two ways: `decode` reports and copies, `is` only answers and
 * takes a fraction of the time, but refuses records without a field that may be missing. Here both
 * agree, so `is` comes first and `decode` tells what is wrong.
 */
function createShape<Fields extends t.Props>(fields: Fields, name?: string): t.TypeC<Fields> {
  const { name: ownName, validate, encode } = t.type(fields, name);
  const keys = Object.keys(fields);
  const is = (value: unknown): value is t.TypeOf<t.TypeC<Fields>> =>
    t.UnknownRecord.is(value) && keys.every((key) => fields[key]?.is(value[key]));
  return new t.InterfaceType(ownName, is, validate, encode, fields);
}

/** A ready guard keeps its own name. */
export function createGuard<Required extends Part>(
  name: string,
  required: Required,
): RequiredPart<Required>;
export function createGuard<Optional extends Part>(
  name: string,
  required: null | undefined,
  optional: Optional,
): OptionalPart<Optional>;
export function createGuard<Required extends Part, Optional extends Part>(
  name: string,
  required: Required,
  optional: Optional,
): t.IntersectionC<[RequiredPart<Required>, OptionalPart<Optional>]>;
export function createGuard(name: string, required?: null, optional?: null): never;
export function createGuard(name: string, required?: Part | null, optional?: Part | null): t.Mixed {
  const whole = required && (isGuard(required) ? required : createShape(required, name));
  const partial = optional && (isGuard(optional) ? optional : t.partial(optional, name));
  if (whole && partial) return t.intersection([whole, partial], name);
  const only = whole ?? partial;
  if (!only) throw new Error('Invalid guard configuration');
  return only;
}

export const extendGuard = <
  Base extends t.Mixed,
  Required extends t.Props,
  Optional extends t.Props,
>(
  name: string,
  base: Base,
  required: Required,
  optional: Optional,
) => t.intersection([base, createShape(required), t.partial(optional)], name);

function toKeys<Value extends string>(values: Value[]): Record<Value, null> {
  return Object.fromEntries(values.map((value) => [value, null])) as Record<Value, null>;
}

/** Accepts the values of a table, not the names of its members. */
export const createEnum = <Value extends string>(table: Record<string, Value>, name: string) =>
  t.keyof(toKeys(Object.values(table)), name);

export const oneOf = <Value extends string>(...values: Value[]) => t.keyof(toKeys(values));

export const nullable = <Guard extends t.Mixed>(guard: Guard) =>
  t.union([guard, t.null, t.undefined]);

export const optional = <Guard extends t.Mixed>(guard: Guard) => t.union([guard, t.undefined]);

/** Some back ends write a record without members as a list. */
export const withEmptyArray = <Guard extends t.Mixed>(guard: Guard) =>
  t.union([guard, t.array(t.undefined)]);

export const createTypeWithNoValidation = (name: string) =>
  new t.Type<unknown>(name, (_value): _value is unknown => true, t.success, t.identity);

function findProblems(guard: t.Mixed, data: unknown): string[] {
  const result = guard.decode(data);
  return result._tag === 'Left' ? reportProblems(result.left) : [];
}

/** Nothing is logged here, with or without `disableErrorLog`: the error tells all. */
export function decodeModelWith<Model>(
  guard: t.Type<Model>,
  data: unknown,
  modelName: string,
  _options?: { disableErrorLog?: boolean },
): Model {
  if (guard.is(data)) return data;
  throw new ModelTypeGuardError(findProblems(guard, data), guard.name, modelName);
}

export function decodeApiResponseWith<Answer>(
  guard: t.Type<Answer>,
  data: unknown,
  address: string,
): Answer {
  if (guard.is(data)) return data;
  throw new ApiTypeGuardError(findProblems(guard, data), guard.name, address, data);
}

/** The function that takes a value over as a model, or throws. */
export const makeCreate =
  <Model>(guard: t.Type<Model>, modelName: string) =>
  (data: unknown): Model =>
    decodeModelWith(guard, data, modelName);

/** The function that tells whether a value has a model's shape. */
export const makeTest =
  <Model>(guard: t.Type<Model>) =>
  (data: unknown): data is Model =>
    guard.is(data);
