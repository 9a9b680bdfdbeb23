import type { Errors, ValidationError } from 'io-ts';

function nameKind(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'array' : typeof value;
}

/** Names no value: the records hold tokens, addresses and what viewers watch. */
function describe({ value, context }: ValidationError): string {
  // Alternatives and parts of one shape are numbered like members, but look at the same value.
  const path = context.filter(
    ({ actual }, index) => index === 0 || !Object.is(actual, context[index - 1]?.actual),
  );
  const [root, ...fields] = path;
  const place = [root?.type.name, ...fields.map(({ key }) => key)].join('.');
  return `${place}: expected ${context.at(-1)?.type.name}, found ${nameKind(value)}`;
}

export const reportProblems = (errors: Errors): string[] => errors.map(describe);
