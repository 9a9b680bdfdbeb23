/*
 * Describes something for sale, and is the base of subscriptions. Its type may be missing or any
 * string here; an extension can narrow it to one value.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate, makeTest, nullable } from './guardKit';

export const ProductGuard = createGuard(
  'Product',
  {
    active: t.boolean,
    currency: t.string,
    description: nullable(t.string),
    externalAccessType: t.string,
    externalAccessValue: t.string,
    id: t.string,
    name: t.string,
    price: t.number,
  },
  { type: t.string, options: t.unknown },
);
export type Product = t.TypeOf<typeof ProductGuard>;

/**
 * Throws when the value doesn't fit, where isProduct just answers false.
 */
export const createProduct = makeCreate(ProductGuard, 'Product');
export const isProduct = makeTest(ProductGuard);
