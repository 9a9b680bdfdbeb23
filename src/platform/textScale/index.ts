import { type ComponentType, createElement } from 'react';
import type { TextProps } from 'react-native';

/** The exports themselves: an import would be a copy. */
const components: Record<'Text' | 'TextInput', ComponentType<TextProps>> = require('react-native');

const withLimit = (Component: ComponentType<TextProps>, maximum: number) =>
  function WithLimit(props: TextProps) {
    return createElement(Component, { maxFontSizeMultiplier: maximum, ...props });
  };

/**
 * Limits how far the system's text size enlarges every text and text field. To call before the
 * modules that draw are loaded. React no longer reads default inputs, so this wraps the components.
 */
export function limitTextScale(maximum: number): void {
  for (const name of ['Text', 'TextInput'] as const) {
    const Original = components[name];
    // The text field has functions beside it.
    const value = Object.assign(withLimit(Original, maximum), Original);
    Object.defineProperty(components, name, { value, configurable: true, enumerable: true });
  }
}
