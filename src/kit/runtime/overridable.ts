import type { ComponentType } from 'react';

const substitutes = new Map<string, unknown>();

/**
 * Registers a component to be drawn in place of the kit's own one.
 * Kit views look theirs up when their module loads, so this has to run before that.
 */
export function registerOverride<Props>(name: string, substitute: ComponentType<Props>): void {
  substitutes.set(name, substitute);
}

/** Every kit view passes through here once; without a substitute it comes back unchanged. */
export function overridable<Component extends ComponentType<never>>(
  component: Component,
  name: string,
): Component {
  // The caller of registerOverride answers for the substitute taking the same inputs.
  return (substitutes.get(name) as Component | undefined) ?? component;
}
