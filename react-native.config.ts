/** Google's client comes into a build only when it has a receiver to look for. */
const googleCast = process.env.CAST_RECEIVER_ID ? {} : { android: null, ios: null };

export default { dependencies: { 'react-native-google-cast': { platforms: googleCast } } };
