/*
 * Builds the guards of two kinds of offer from one function, then a creating and a testing
 * function from each guard. A change to the common members reaches both kinds.
 */
import * as t from 'io-ts';
import { OfferType } from '../constants/modelEnums';
import { createGuard, makeCreate, makeTest, nullable } from './guardKit';

/** What a rental and a purchase have in common: all but their type. */
const createOffer = <Type extends string>(name: string, type: Type) =>
  createGuard(
    name,
    {
      active: t.boolean,
      type: t.literal(type),
      id: t.string,
      name: t.string,
      price: t.number,
      currency: t.string,
      description: nullable(t.string),
      externalAccessValue: t.string,
      options: t.unknown,
      externalAccessType: t.string,
    },
    {
      createdAt: t.string,
      updatedAt: t.string,
      expiresAt: t.number,
      applicableTaxRate: t.number,
      tags: t.array(t.string),
    },
  );

/**
 * Type is inferred as the literal 'rental', not as string, so the static type keeps it.
 */
export const RentGuard = createOffer('Rent', 'rental');
export const createRent = makeCreate(RentGuard, 'Rent');
export const isRent = makeTest(RentGuard);

/**
 * The literals differ, so no record passes both isRent and isPurchase.
 */
export const PurchaseGuard = createOffer('Purchase', OfferType.PURCHASE);
export const createPurchase = makeCreate(PurchaseGuard, 'Purchase');
export const isPurchase = makeTest(PurchaseGuard);
