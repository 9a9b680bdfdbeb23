import type { ComponentType } from 'react';
import { menuPages } from '../featurePages';

const PAGES: ReadonlyMap<string | undefined, ComponentType<never>> = new Map(
  Object.entries(menuPages),
);

/** Any other type is a page of the CMS. */
export const getComponentByPageType = (type?: string): ComponentType<never> =>
  PAGES.get(type) ?? menuPages.page;
