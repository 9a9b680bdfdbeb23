import type { ComponentType } from 'react';

const substitutes = new Map<string, unknown>();

/** A component, or a class that is only asked for its static operations. */
type Overridable = ComponentType<never> | (abstract new (...inputs: never[]) => unknown);

/**
 * Registers what stands in place of the kit's own component or class of that name.
 * Kit views look theirs up when their module loads, so this has to run before that.
 */
export function registerOverride(name: string, substitute: Overridable): void {
  substitutes.set(name, substitute);
}

/** Every kit view passes through here once; without a substitute it comes back unchanged. */
export function overridable<Own extends Overridable>(own: Own, name: string): Own {
  // The caller of registerOverride answers for the substitute taking the same inputs.
  return (substitutes.get(name) as Own | undefined) ?? own;
}
