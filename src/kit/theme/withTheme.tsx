/*
 * Wraps a component so that it gets the theme, its setter and ready-merged style slots as props.
 * At each draw the wrapper reads theme and layout width from context, reduces the width to a
 * bucket and has mergeNamespaceStyles combine the theme's slots with the caller's.
 */
import { type ComponentType, use } from 'react';
import { bucketOfWidth, isEmptyString } from './breakpoints';
import type { KitTheme, StyleMap } from './kitTheme';
import { LayoutWidthContext } from './layoutWidth';
import { mergeNamespaceStyles, type StylesInput } from './mergeNamespaceStyles';
import { ThemeContext, type ThemeContextValue } from './ThemeContext';

/** What a themed component receives beside the caller's inputs. */
export interface ThemedProps {
  styles?: StyleMap;
  theme?: KitTheme;
  setTheme?: ThemeContextValue['setTheme'];
}

/** Gives a component its style slots from `components[namespace]` of the theme, the caller's `styles` over them. */
export function withTheme<Props extends ThemedProps>(
  Component: ComponentType<Props>,
  namespace: string,
) {
  // Callers can't pass `theme` or `setTheme`, and their `styles` may take the wider input form
  // that the merge accepts.
  type OuterProps = Omit<Props, keyof ThemedProps> & { styles?: StylesInput };

  function Themed(props: OuterProps) {
    if (isEmptyString(namespace)) {
      throw new Error(`Theme namespace is missing for ${Component}`);
    }
    const { theme, setTheme } = use(ThemeContext);
    const layoutWidth = use(LayoutWidthContext);
    // Passing the bucket and not the exact width means that 900 and 1000, both 'medium', give the
    // merge the same input.
    const sizeBucket = layoutWidth === null ? undefined : bucketOfWidth(layoutWidth);
    const styles = mergeNamespaceStyles(theme, props.styles, namespace, sizeBucket);
    // The caller's props are spread first, so the merged `styles` replace the raw ones.
    return (
      <Component
        {...(props as unknown as Props)}
        styles={styles}
        setTheme={setTheme}
        theme={theme}
      />
    );
  }

  Themed.displayName = `withTheme(${Component.displayName || Component.name || 'Component'}+${namespace})`;
  return Themed;
}
