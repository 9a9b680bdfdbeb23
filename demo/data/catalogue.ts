import type { Catalogue, CatalogueOptions } from './types.ts'

/** The whole data of the demo service. Cheap to create: everything is worked out when it is asked for. */
export function createCatalogue({ size, seed, zone }: CatalogueOptions): Catalogue {
  throw new Error(`The catalogue is being written (${size}, ${seed}, ${zone})`)
}
