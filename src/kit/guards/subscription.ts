/*
 * Describes a subscription as a product with billing details, which may all be missing.
 */
import * as t from 'io-ts';
import { OfferType, SubscriptionStatus } from '../constants/modelEnums';
import { createEnum, extendGuard, makeCreate, makeTest, nullable } from './guardKit';
import { ProductGuard } from './product';

/**
 * The type, optional and free in a product, becomes required and fixed here, so a bare product is
 * refused. A null status passes, while an unknown one such as 'new' doesn't.
 */
export const SubscriptionGuard = extendGuard(
  'Subscription',
  ProductGuard,
  { type: t.literal(OfferType.SUBSCRIPTION) },
  {
    period: nullable(t.string),
    status: nullable(createEnum(SubscriptionStatus, 'SubscriptionStatus')),
    nextBillingDate: nullable(t.number),
    wasCancelled: nullable(t.boolean),
    isWebPayment: nullable(t.boolean),
    paymentMethod: nullable(t.string),
  },
);
export type Subscription = t.TypeOf<typeof SubscriptionGuard>;

export const createSubscription = makeCreate(SubscriptionGuard, 'Subscription');
export const isSubscription = makeTest(SubscriptionGuard);
