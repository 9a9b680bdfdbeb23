/**
 * Words the ways to pay for content: svod for recurring subscriptions, tvod for single titles
 * bought or rented, and vod for the step where the user picks among these options. The messages
 * follow ICU rules and choose their wording from the arguments. In freeTrial a monthCount of 0
 * gives no text, 1 gives "Free 1 month" and 3 gives "Free 3 months". In nextBillingDate the
 * argument freeTrial is a flag instead: true gives "Ending on:", any other value "Next billing
 * date:". Cancelling has two confirmations before cancelSuccess, and its warning needs {endDate}.
 */
export const svod = {
  add: {
    title: 'Subscriptions',
    description: 'Choose the subscription that suits you.',
    addConfirm: {
      title: 'Thank you for subscribing',
      description: 'You can start watching now.',
      cancelInfo: 'You can cancel your subscription in your account.',
      goToMySubscriptions: 'Go to my subscriptions',
      recurrencePayment: 'Recurring payment',
      startingFrom: 'Starting from',
    },
    addSubscriptionModal: {
      title: 'Subscription needed',
      description: 'Subscribe to watch this title.',
      buttonText: 'See subscriptions',
    },
    confirmSubscription: {
      title: 'Confirm your subscription',
      description: 'Check the details before you pay.',
    },
    noData: {
      title: 'No subscriptions available',
      description: 'There is nothing to subscribe to at the moment.',
    },
  },
  cancel: {
    cancelButton: 'Cancel subscription',
    cancelConfirm: {
      title: 'Cancel subscription?',
      description: 'It will not be renewed, and there will be no further payments.',
      warning: 'This subscription will still be valid until {endDate} after cancelling.',
    },
    cancelDoubleConfirm: {
      title: 'Are you sure?',
      description: 'Once it ends, you can no longer watch what it includes.',
    },
    cancelDoubleConfirmButton: 'Yes, cancel it',
    cancelSuccess: {
      title: 'Subscription canceled',
      description: 'You can keep watching until it ends.',
    },
    cancelThis: 'Cancel this subscription',
  },
  change: {
    title: 'Change subscription',
    changeConfirm: {
      title: 'Change subscription?',
      description: 'The new subscription replaces your current one.',
      willBeChangedInto: 'will be changed to',
    },
    changeInto: 'Change to',
    changeSuccess: {
      title: 'Subscription changed',
      description: 'You will find the new one in your subscriptions.',
    },
  },
  currentSubscriptionBadge: 'Current',
  newSubscriptionBadge: 'New',
  freeTrial:
    '{monthCount, plural, =0 {} one {Free {monthCount} month} other {Free {monthCount} months}}',
  freeTrialPriceAfter: 'after the free trial',
  manage: {
    title: 'My subscriptions',
    nextBillingDate: '{freeTrial, select, true {Ending on:} other {Next billing date:}}',
    noData: {
      title: 'No subscriptions yet',
      description: 'Subscribe to watch more.',
    },
  },
};

/**
 * The labels buyFor and rentFor end open, so that a price can follow them. "One-time payment" is
 * the counterpart of "Recurring payment" in svod.add.addConfirm; keep the pair easy to tell apart.
 */
export const tvod = {
  add: {
    addConfirm: { singlePayment: 'One-time payment' },
    buyFor: 'Buy for',
    rentFor: 'Rent for',
    purchaseSuccess: {
      title: 'Thank you for your purchase',
      description: 'You can start watching now.',
    },
  },
  manage: {
    title: 'My purchases',
    bought: 'Bought',
    rented: 'Rented',
    expired: 'Expired',
    noData: {
      title: 'No purchases yet',
      description: 'Titles that you buy or rent will appear here.',
    },
  },
};

/**
 * Shared by the buy and rent labels so that both name a quality alike. ICU compares the value with
 * the keys exactly, capitals included: "4k" gives "4K", while "HD" or an unknown value falls to
 * other and reads "SD". It must stand above vod, whose template strings read it as soon as the
 * module loads.
 */
const QUALITY = '{quality, select, sd {SD} hd {HD} 4k {4K} other {SD}}';

/**
 * Two kinds of braces meet in the labels: ${QUALITY} is filled in by JavaScript on loading, while
 * {assetTitle} and the select inside QUALITY wait for the ICU formatter. A title "Harbour" with
 * quality "hd" becomes "Buy Harbour in HD". In pricePerPeriod the period is a code: 9.99, EUR and
 * "m" give "9.99 EUR/month", and "y" gives "year". The description takes the title as an argument,
 * whereas error E06 has nearly the same sentence with the title left to stand beside it.
 */
export const vod = {
  add: {
    title: 'Purchase options',
    description: 'Please select your preferred purchase option for {assetTitle}:',
    addConfirm: {
      title: 'Confirm your purchase',
      description: 'Check the details before you pay.',
    },
    buy: { label: `Buy {assetTitle} in ${QUALITY}`, labelTopic: 'Watch it as often as you like' },
    rent: {
      label: `Rent {assetTitle} in ${QUALITY}`,
      labelTopic: 'Get access to the video for {rentalPeriod}',
    },
    subscription: {
      label: 'Subscription {productName}',
      labelTopic: 'Watch on {concurrentStreamLimit} screens at a time.',
    },
    web: { label: 'Buy on our website', labelTopic: 'Once you have paid, you can watch it here' },
    pricePerPeriod: '{amount} {currency}/{period, select, m{month} y {year} other {}}',
    priceTaxesInfo: 'Taxes may be added to the price.',
    confirmAndPayButton: 'Confirm and pay',
    status: { waiting: 'Waiting for your payment…' },
    tryAgainButton: 'Try again',
  },
};
