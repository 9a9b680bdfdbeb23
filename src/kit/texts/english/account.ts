/**
 * Supplies the English wording for everything around a user's account: its details, signing in and
 * out, pairing a TV, devices, passwords, PINs, profiles and registration. It is plain nested data
 * without logic; the index gathers these exports under their own names, so renaming a constant or
 * a nested key changes the path by which a text is found. Values in single braces, such as {count}
 * or {profileName}, are ICU arguments that the caller must pass under exactly that name. Numbered
 * keys such as description1 and description2 are separate texts, so one screen may need several of
 * them in order.
 */
export const account = {
  title: 'Account',
  accountDetails: {
    title: 'Account details',
    changeItem: { success: 'Your details have been updated.' },
    email: 'Email',
    emailAddress: 'Email address',
    firstName: 'First name',
    lastName: 'Last name',
    marketingConsent: 'Send me news and offers by email',
    password: 'Password',
    usernameOrEmailAddress: 'Username or email address',
  },
  delete: {
    title: 'Delete account',
    description1: 'You will no longer be able to sign in with this account.',
    description2: 'Your profiles, your list and your watch history will be deleted.',
    description3: 'A deleted account can’t be restored.',
    deleteButton: 'Delete account',
    deleteConfirm: {
      title: 'Delete your account?',
      description: 'Your account and everything in it will be deleted for good.',
    },
    deleteSuccess: {
      title: 'Account deleted',
      description: 'We’re sorry to see you go. You are welcome back at any time.',
    },
    unable: {
      title: 'Your account can’t be deleted yet',
      description1: 'You still have an active subscription.',
      description2: 'Cancel it first. Once it has ended, you can delete your account.',
    },
  },
  paymentHistory: {
    title: 'Payment history',
    description: 'All payments made with this account.',
    payment: 'Payment',
  },
  paymentMethod: {
    title: 'Payment method',
    add: {
      failure: {
        title: 'Payment method not added',
        description: 'Please try again or use another payment method.',
      },
      success: {
        title: 'Payment method added',
        description: 'We will use it for your next payment.',
      },
    },
  },
  purchase: { title: 'Complete your purchase', 'credit-card': 'Credit card' },
};

/**
 * Pairing is worded from both ends: devicePairingTv belongs to the TV, which shows the code, and
 * devicePairingWeb to the browser where that code is typed in. The two must agree on where the
 * code is found and where it goes, so a change to one side's instructions usually needs the same
 * change on the other. The texts of devicePairingWeb also cover a visitor who is not signed in yet
 * (signIn) and one who wants to connect a different account (switchAccount).
 */
export const auth = {
  devicePairingTv: {
    title: 'Sign in with another device',
    description: 'Open our website on your phone or computer, sign in and enter this code.',
    refreshCodeButton: 'Get a new code',
  },
  devicePairingWeb: {
    title: 'Connect your TV',
    title1: 'Enter the code from your TV',
    description: 'Watch on your TV without typing your password there.',
    description1: 'You will find the code on the sign-in page of the TV app.',
    blockTitle: 'Your account',
    blockTitle1: 'Your TV',
    connectCode: { label: 'Code' },
    goButton: 'Connect',
    signIn: 'Sign in to connect your TV',
    successConfirm: {
      title: 'Your TV is connected',
      description: 'You can start watching on your TV now.',
    },
    switchAccount: 'Use another account',
  },
  signIn: {
    title: 'Sign in',
    description: 'Sign in to start watching.',
    dontHaveAccount: 'Don’t have an account?',
    register: 'Register',
    success: 'You are signed in.',
  },
  signOut: { title: 'Sign out', signOutConfirm: { title: 'Do you want to sign out?' } },
};

/**
 * The text under delete.description introduces the whole page, not just the removal of a device.
 * With a count of 5 it reads "up to 5 devices at the same time". Error E01 opens with the same
 * sentence and its own {count}, so keep the wording and the number passed to both in step.
 */
export const manageDevices = {
  title: 'Manage devices',
  addedDate: 'Added',
  lastUsedDate: 'Last used',
  thisDevice: 'This device',
  delete: {
    description:
      'Your subscription plan allows you to use up to {count} devices at the same time. On this page you can manage your registered devices.',
    deleteButton: 'Remove device',
    deleteConfirm: { title: 'Remove this device?' },
    success: 'Device removed.',
  },
};

/**
 * These follow a password through its life: add sets one, enter asks for it again, forgot sends an
 * email, and change continues from the link in that email. An expired link leads back to asking
 * for a new email. The minimum of 6 characters is only stated here, not checked, so it has to
 * match the rule that the form and the server apply. Error E15 says that the requirements are not
 * met without naming the number.
 */
export const password = {
  title: 'Password',
  add: {
    confirm: { title: 'Repeat your password' },
    confirmSimple: { title: 'Repeat password' },
    formatValidation: 'Use at least 6 characters.',
  },
  change: {
    title: 'Change password',
    label: 'Password',
    changeConfirm: {
      title: 'Check your email',
      description: 'Open the link in our email to choose a new password.',
    },
    expired: {
      failure: 'This link has expired',
      failureDescription: 'Ask for a new email to change your password.',
    },
    resendButton: 'Send again',
  },
  enter: {
    title: 'Enter password',
    description: 'To continue, enter your account password.',
    forgotPassword: 'Forgot password?',
  },
  forgot: {
    title: 'Forgot password?',
    description: 'Enter your email address, and we will send you a link to choose a new password.',
    browse: 'Keep browsing',
    requestPasswordReset: { success: 'Email sent. Open the link in it to choose a new password.' },
    requestPasswordResetButton: 'Send email',
    signIn: 'Back to sign in',
  },
};

/**
 * The reason for asking decides which text under enter explains the request: age limit, adult
 * content, a purchase or opening a profile, with enter.description as the general one. The forgot
 * texts reveal the existing PIN after the account password is entered instead of setting a new
 * one, which is why a link for a forgotten password sits among them. The 4 digits and the 2
 * minutes of blocking are fixed words, not arguments, so they must be edited when those rules
 * change. Error E17 repeats enter.failure word for word.
 */
export const pin = {
  add: {
    title: 'Create a PIN',
    description: 'Your PIN protects purchases, profiles and adult content.',
    formatValidation: 'Your PIN must have 4 digits.',
  },
  enter: {
    title: 'Enter PIN',
    description: 'To get access to this page, you need to enter your account PIN.',
    ageRestriction: {
      description:
        'This content is not accessible because of the age limit set for this profile. Enter PIN to get access.',
    },
    contentLockedAdult: {
      description: 'This content is marked as adult content. Enter PIN to get access.',
    },
    failure: 'Incorrect PIN. Please try again.',
    blocked: 'Too many incorrect PINs. Please try again in 2 minutes.',
    forgotPin: 'Forgot PIN?',
    purchase: {
      title: 'Enter PIN to buy',
      description: 'To confirm your purchase, enter your account PIN.',
    },
    swithProfile: { description: 'To access this profile, you need to enter your PIN' },
  },
  forgot: {
    title: 'Forgot PIN?',
    description: 'Enter your account password to see your PIN.',
    forgotPassword: 'Forgot password?',
    sendButton: 'Show PIN',
    yourPin: { title: 'Your PIN', backButton: 'Back' },
  },
  manage: {
    title: 'PIN',
    description: 'Choose what needs your PIN.',
    change: { title: 'Change PIN' },
    purchasePin: {
      title: 'PIN for purchases',
      description: 'Ask for the PIN before every purchase.',
    },
  },
};

/**
 * An age restriction has three explanations, one for each case: off when there is no limit,
 * onAllAges for the strictest level, and on for a level in between, which needs {ageRating}; a
 * rating of 12 gives "rated 12 and below". The curly apostrophe after {profileName} has no meaning
 * in ICU, whereas a straight one directly before a brace would start quoted text and print the
 * braces as they are.
 */
export const profiles = {
  add: {
    addButton: 'Add profile',
    addConfirm: {
      title: 'Profile created',
      description: 'It is ready to use on all your devices.',
    },
    createButton: 'Create profile',
  },
  ageRestriction: {
    title: 'Age restriction',
    label: 'Age restriction',
    description: 'Choose what this profile may watch.',
    allAges: 'All ages',
    off: 'This profile will be able to see and access all titles.',
    on: 'This profile will only be able to see or access titles rated {ageRating} and below.',
    onAllAges: 'This profile will only be able to see or access titles for all ages.',
  },
  avatar: { label: 'Picture', labelTopic: 'Choose a picture for this profile' },
  backButton: 'Back to profiles',
  delete: {
    deleteButton: 'Delete profile',
    deleteConfirm: {
      title: 'Delete {profileName}’s profile?',
      description: 'Its list and watch history will be deleted, too.',
    },
  },
  edit: { title: 'Edit profile', saveButton: 'Save' },
  manage: { title: 'Manage profiles' },
  name: { label: 'Name', labelTopic: 'Who is this profile for?' },
  pinProtection: { label: 'PIN protection', labelTopic: 'Ask for the PIN to open this profile' },
  whoIsWatching: { title: 'Who’s watching?' },
};

/**
 * The progress line is put together by the caller from step, a number, of and another number, so
 * the word order is fixed outside these texts. The external group serves devices on which
 * registration happens elsewhere: goTo ends open for an address to follow, and after sends the
 * user back to sign in. The question in alreadyRegistered is the counterpart of dontHaveAccount in
 * auth.signIn.
 */
export const register = {
  title: 'Register',
  step: 'Step',
  /** Between two numbers: "Step 1 of 3". */
  of: 'of',
  name: { label: 'Name' },
  email: { label: 'Email address' },
  password: { label: 'Password' },
  alreadyRegistered: 'Already registered?',
  addConfirm: { title: 'Welcome!', description: 'Your account is ready.' },
  external: {
    title: 'Register on our website',
    goTo: 'Go to',
    scanQR: 'Scan this code with your phone',
    after: 'Once you have registered, come back here and sign in.',
  },
};
