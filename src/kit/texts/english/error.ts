/** By code. Some bodies are parts of a sentence: the name of an item or a field stands beside them. */
export const error = {
  A00: { title: 'Something went wrong', body: 'We ran into a problem. We’re sorry.' },
  A01: {
    title: 'Page not found',
    body: 'We could not find the page you are looking for. We’re sorry. Go to home by pressing the button below. ',
  },
  A02: {
    title: 'Something went wrong',
    body: 'We ran into a problem while retrieving the item, sorry about that.',
  },
  A03: { title: 'Not available at the moment', body: 'is not available right now. We’re sorry.' },
  A04: { body: 'Please enter a valid ' },
  A05: {
    title: 'Something went wrong',
    body: 'Please restart the app. If the issue still occurs, try clearing the data. This will sign you out, reset your app settings and restart the app.',
  },
  B00: {
    title: 'Something went wrong',
    body: 'We ran into a problem while retrieving data from the server. We’re sorry.',
  },
  C00: {
    title: 'Unsupported device',
    body: 'This device is currently not supported by the app. This can lead to crashes and other errors.',
  },
  C01: {
    title: 'Update required',
    body: 'An update is required to use the app. Please download the latest version and continue.',
  },
  C02: {
    title: 'Update available',
    body: 'An update is available. Please download the latest version and continue.',
  },
  C03: {
    title: 'Permission required',
    body: 'We would like your permission for this action on this device.',
  },
  C04: {
    title: 'The application can’t be played.',
    body: "can’t be played on your device's web browser. Download the app to start watching right away. ",
  },
  C05: {
    title: 'Unfortunately, the application can’t be played on your web browser.',
    body: 'Please update your current browser or use one of the following browsers:',
  },
  D00: {
    title: 'No internet connection',
    body: 'Your device is not connected to the internet. Please make sure your connection is working.',
  },
  D01: {
    title: 'Limited connectivity',
    body: 'Your current network is not fast enough to watch this content. Switch to a lower quality setting or connect to another network.',
  },
  E00: { body: 'Incorrect username or password. Please try again.' },
  E01: {
    title: 'Remove device',
    body: 'Your subscription plan allows you to use up to {count} devices at the same time. Remove one of the devices to get access.',
  },
  E02: { title: 'Sign in', body: 'You need to sign in before you’re able to access this content.' },
  E03: { title: 'No longer available', body: 'The item is not available anymore. We’re sorry.' },
  E04: {
    title: 'Application unavailable',
    body: 'The application is not available in your location. We’re sorry.',
  },
  E05: {
    title: 'Unavailable in your location',
    body: 'This content is not available in your location.',
  },
  E06: { title: 'Purchase options', body: 'Please select your preferred purchase option for' },
  E07: {
    title: 'Authorisation error',
    body: 'Your credentials are no longer valid. Please try again.',
  },
  E08: {
    title: 'Too many active streams',
    body: 'Too many streams are playing on your account at this moment. Please close a stream on another device to continue.',
  },
  E09: {
    title: 'This content is blocked',
    body: 'This content is not accessible because of the age limit set for this profile.',
  },
  E10: { body: 'Please enter a valid email address' },
  E11: { body: 'No account available with this email address' },
  E12: { body: 'This account already exists. Please sign in.' },
  E13: { body: 'Only letters are allowed here' },
  E14: { body: 'Passwords do not match' },
  E15: { body: 'Password does not match the requirements' },
  E16: { body: 'Code not valid. Please try again.' },
  E17: { body: 'Incorrect PIN. Please try again.' },
  E18: { body: 'The email is used for another account.' },
  E19: {
    title: 'No profile set',
    body: 'No profile was found. Set up your account using our web or mobile applications, please.',
  },
  E20: { body: 'Incorrect password. Please try again.' },
  E21: {
    body: 'This content is not included in your subscriptions. Press the button above to see purchase options.',
  },
  E22: { title: 'Something went wrong', body: 'Something went wrong while creating your profile.' },
  E23: { title: 'Something went wrong', body: 'Something went wrong while updating your profile.' },
  E24: { body: 'This profile was deleted on another device.' },
  E25: { title: 'Something went wrong', body: 'You have been signed out. (Code {errorCode})' },
  F00: {
    title: 'Playback error',
    body: 'Something went wrong while trying to play the content. We’re sorry. (Code {errorCode})',
  },
  F01: {
    title: 'Recording error',
    body: 'Something went wrong while trying to record the item. We’re sorry. (Code {errorCode})',
  },
  /** `storageFreeTime` is the text of a duration, such as that of "asset.duration". */
  F02: {
    title: 'Less than {storageFree, number, ::percent} cloud storage left',
    body: 'You only have {storageFreeTime} of recording left. Please remove recordings to create space. Planned recordings will not be recorded if there is no storage available. (Code {errorCode})',
  },
  F03: {
    title: 'Recording storage is full!',
    body: 'You have no more recording storage available. Please remove recordings to create space. Planned recordings will not be saved if there is no storage available. (Code {errorCode})',
  },
  F04: {
    title: 'Casting error',
    body: 'Something went wrong while trying to use this function. We’re sorry. (Code {errorCode})',
  },
  F05: { body: 'No channel found with this number. (Code {errorCode})' },
  F06: {
    title: 'Recording error',
    body: 'Something went wrong while trying to cancel the recording of "{assetTitle}". We\'re sorry. (Code {errorCode})',
  },
  F07: {
    title: 'Recording error',
    body: 'Something went wrong while trying to delete the recording of "{assetTitle}". We\'re sorry. (Code {errorCode})',
  },
  F08: {
    title: 'Wi-Fi connection required',
    body: 'Streaming is currently set to Wi-Fi only. Please make sure you are connected to Wi-Fi or change your streaming settings. (Code {errorCode})',
  },
  F09: {
    title: 'Source unavailable',
    body: 'Something went wrong while trying to load the stream. Content unavailable. We’re sorry. (Code {errorCode})',
  },
  F10: { body: 'This content is marked as adult content. Press the button above to get access.' },
  G00: { title: 'Download failed', body: 'Check your connection and try again.' },
  G01: { title: 'Download in progress', body: 'This content is currently being downloaded.' },
  G02: {
    title: 'Not enough space',
    body: 'Delete downloads on this device in order to make space for this title.',
  },
  G03: {
    title: 'Download expired',
    body: 'If you want to keep offline access to this content, make sure you refresh your download while you are still online.',
  },
  H00: {
    title: 'Payment failed',
    body: 'Your payment has failed. Please try again or cancel the purchase.',
  },
  H01: {
    title: 'Purchases unavailable',
    body: 'In-app purchases are not available on this device. Previously purchased content can be watched on any device.',
  },
  H02: {
    title: 'Something went wrong',
    body: 'Something went wrong while loading the purchase. Please try again or cancel the purchase.',
  },
  H03: {
    title: 'Error during the subscription cancellation',
    body: "Something went wrong while trying to cancel the subscription. We're sorry.",
  },
  H04: {
    title: 'Unable to change subscription',
    body: 'To change or cancel this subscription you will need to use the same platform that was used for acquiring the subscription.',
  },
};
