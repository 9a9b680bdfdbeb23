/** Stands for "a style" in the schema of a component's style slots. */
export const STYLE_TYPE = 'style';

export type StyleSchema = Record<string, typeof STYLE_TYPE>;

const registry: { components: Record<string, StyleSchema> } = { components: {} };

export function schemaFromDefaultStyles(styles: Record<string, unknown>): StyleSchema {
  return Object.fromEntries(Object.keys(styles).map((slot) => [slot, STYLE_TYPE]));
}

export function addToSchema(componentName: string, schema: StyleSchema): void {
  registry.components[componentName] = schema;
}
