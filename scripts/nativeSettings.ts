// What the app's services need of the generated native projects, and no package's plugin sets.
import {
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
  withInfoPlist,
} from 'expo/config-plugins';

/** The guide cache needs more than the 6 MB that the Android key-value store takes by itself. */
const KEY_VALUE_STORE_MB = '24';

/** Both systems tell only about apps whose schemes were named beforehand. */
export const withPartnerApps: ConfigPlugin<readonly string[]> = (config, schemes) =>
  withAndroidManifest(
    withInfoPlist(config, (result) => {
      result.modResults.LSApplicationQueriesSchemes = [...schemes];
      return result;
    }),
    (result) => {
      const queries = schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      }));
      // Android's build tools take one element of that name.
      const [{ intent = [], ...others } = {}] = result.modResults.manifest.queries ?? [];
      result.modResults.manifest.queries = [{ ...others, intent: [...intent, ...queries] }];
      return result;
    },
  );

export const withRoomyStore: ConfigPlugin = (config) =>
  withGradleProperties(config, (result) => {
    const key = 'AsyncStorage_db_size_in_MB';
    result.modResults = [
      ...result.modResults.filter((entry) => entry.type !== 'property' || entry.key !== key),
      { type: 'property', key, value: KEY_VALUE_STORE_MB },
    ];
    return result;
  });
