/*
 * Describes menu entries that may hold further entries to any depth, and makes a function that
 * throws when a value isn't such an entry.
 */
import * as t from 'io-ts';
import { PRODUCT_SCREENS } from '../constants/productScreens';
import { createEnum, createGuard, extendGuard, makeCreate, nullable } from './guardKit';

export const PRODUCT_SCREENS_GUARD = createEnum(PRODUCT_SCREENS, 'SupportedProductScreens');

const Entry = createGuard(
  'MenuEntry',
  { name: t.string, title: t.string },
  { icon: t.string, reference: nullable(t.string), screenTypeToUse: PRODUCT_SCREENS_GUARD },
);
export type MenuItem = t.TypeOf<typeof Entry> & { embeddedMenuItems?: MenuItem[] };

/**
 * The body names MenuItemGuard before that constant is set, so t.recursion puts off running it
 * until the first check. The type is written out because TypeScript can't infer it from a constant
 * that refers to itself.
 */
export const MenuItemGuard: t.Type<MenuItem> = t.recursion('MenuItem', () =>
  extendGuard('MenuItem', Entry, {}, { embeddedMenuItems: t.array(MenuItemGuard) }),
);

export const createMenuItem = makeCreate(MenuItemGuard, 'MenuItem');
