/*
 * Describes the settings for payments, from the publisher down to the look of card fields and
 * buttons. Fields may be missing at every level, but one that is given must have the right kind:
 * `publisherId: '12'` is refused.
 */
import * as t from 'io-ts';
import { createGuard, nullable, oneOf } from './guardKit';

const texts = t.record(t.string, t.string);
/**
 * Two levels of keys with strings at the bottom: `{ a: { b: 'c' } }` passes, `{ a: 'c' }` does
 * not.
 */
const groupsOfTexts = t.record(t.string, texts);

const CardSettings = createGuard('CardSettings', null, {
  name: nullable(t.string),
  billingAddressRequired: nullable(t.boolean),
  billingAddressMode: nullable(oneOf('full', 'partial')),
  brands: nullable(t.array(t.string)),
  brandsConfiguration: nullable(groupsOfTexts),
  showBrandIcon: nullable(t.boolean),
  showBrandsUnderCardNumber: nullable(t.boolean),
  positionHolderNameOnTop: nullable(t.boolean),
  billingAddressAllowedCountries: nullable(t.array(t.string)),
  minimumExpiryDate: nullable(t.string),
  styles: nullable(groupsOfTexts),
  data: nullable(texts),
});

/**
 * Strings outside these lists are refused, and the whole settings record with them, so a new
 * button type has to be added here first.
 */
const GooglePaySettings = createGuard('GooglePaySettings', null, {
  buttonColor: nullable(oneOf('black', 'white')),
  buttonType: nullable(
    oneOf('buy', 'book', 'checkout', 'donate', 'order', 'pay', 'plain', 'subscribe'),
  ),
  buttonSizeMode: nullable(oneOf('fill', 'static')),
});

const AdyenSettings = createGuard('AdyenSettings', null, {
  analytics: createGuard('AdyenAnalytics', null, { enabled: t.boolean }),
  translations: nullable(groupsOfTexts),
  paymentMethodsConfiguration: createGuard('PaymentMethodsConfiguration', null, {
    card: CardSettings,
    googlePay: GooglePaySettings,
  }),
});

export const CleengSettingsGuard = createGuard('CleenConfig', null, {
  publisherId: t.number,
  termsUrl: nullable(t.string),
  myAccountUrl: nullable(t.string),
  environment: oneOf('sandbox', 'production'),
  adyenSettings: AdyenSettings,
});
