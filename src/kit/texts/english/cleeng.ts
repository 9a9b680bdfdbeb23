/**
 * Texts of the payment service's own pages. Most keys are the English sentences themselves, dots and
 * all, and values stand in double braces: only the plain look-up understands them.
 */
const SAME_AS_KEY = [
  'Any subscriptions connected with this payment method will not be renewed, unless another payment method is added.',
  'Applicable Tax',
  'Apply',
  'Back to Payment Details',
  'By clicking the REMOVE button you will delete this payment method.',
  'Cancel',
  'card',
  'Complete purchase',
  'Complete your purchase',
  'Coupon already used',
  'Coupon Discount',
  'Current payment method',
  'Edit payment info',
  'Invalid coupon code.',
  'No, thanks',
  'Ooops. Something went wrong.',
  'Paid with',
  'Payment history',
  'Payment Method Fee',
  'Please enter coupon code.',
  'Price',
  'Purchase using',
  'Redeem',
  'Redeem coupon',
  'Remove',
  'Remove payment method?',
  'Remove your payment method',
  'Service Fee',
  'Set up a new payment method for your account',
  'Success',
  'This is not a valid coupon code for this offer.',
  'Total',
  'Transactions',
  'Update payment details',
  'Update your current payment method, or add a new one.',
  'Your coupon',
  'Your payment details have been updated',
] as const;

/**
 * Feeds both the keys built at run time and, through "as const", the key type of legalNotes.
 * Adding an entry therefore adds a legal note to each group and to the type in one step. Without
 * "as const" the entries would widen to string and the exact keys would be lost.
 */
const PERIODS = ['3months', '6months', 'month', 'week', 'year'] as const;

/**
 * The trailing dot is part of the value, because legalNotes puts nothing between the kind and
 * "period-": "trial." with "month" gives "legal-notes.trial.period-month".
 */
type Kind = '' | 'discount.' | 'trial.';

/**
 * Gives one text to every billing period, so a call returns five keys with the same value.
 * Object.fromEntries only knows string keys, hence the cast, which the compiler takes on trust:
 * the template in the map and the one in the type must stay identical. Pass a literal kind; with a
 * variable of type Kind the result type would promise the keys of all kinds, while only one set
 * exists.
 */
const legalNotes = <Name extends Kind>(kind: Name, text: string) =>
  Object.fromEntries(
    PERIODS.map((period) => [`legal-notes.${kind}period-${period}`, text]),
  ) as Record<`legal-notes.${Name}period-${(typeof PERIODS)[number]}`, string>;

/**
 * In an object literal a later key replaces an equal earlier one, so an entry written out below
 * the first spread wins over SAME_AS_KEY. To reword a sentence, take it out of that list and write
 * it here with its old key, as 'No transactions found!' does; editing it in the list would change
 * the key too. Price and period stand side by side, so the period brings its own separator:
 * "€9.99" and "/month" give "€9.99/month".
 */
export const cleeng = {
  ...(Object.fromEntries(SAME_AS_KEY.map((text) => [text, text])) as Record<
    (typeof SAME_AS_KEY)[number],
    string
  >),
  'Add a payment method!': 'Add a payment method',
  'failed-payment-page.title': 'Oops! Something went wrong',
  'legal-notes-acknowledge':
    "By clicking 'Pay', I expressly acknowledge and agree to the full <2>Terms of Service</2>.",
  'No transactions found!': 'No transactions found',
  'The section will show you recent transactions history after first payment':
    'This section will show your recent transactions history after your first payment.',
  'Your coupon has been applied! Enjoy your {{discount}}% discount.': '',
  ...legalNotes(
    '',
    "<strong>By clicking 'Pay', you will be charged {{ readablePrice }}{{ readablePeriod }} or the then-current price plus applicable taxes on a recurring basis.</strong> Your subscription will automatically continue until you cancel. To cancel, log into <3>your account</3> and click 'Subscriptions'.",
  ),
  ...legalNotes(
    'discount.',
    "<strong>After any free trial and/or promotional period, you will be charged {{ readablePrice }}{{ readablePeriod }} or the then-current price plus applicable taxes on a recurring basis</strong>. Your subscription will automatically continue until you cancel. To cancel, log into <4>your account</4> and click 'Subscriptions'.",
  ),
  ...legalNotes(
    'trial.',
    "<strong>After any free trial and/or promotional period, you will be charged {{readablePrice}}{{ readablePeriod }} or the then-current price plus applicable taxes on a recurring basis.</strong> If you do not cancel the service during its free trial period, you will be charged. Your subscription will automatically continue until you cancel. To cancel, log into <4>your account</4> and click 'Subscriptions'.",
  ),
};
