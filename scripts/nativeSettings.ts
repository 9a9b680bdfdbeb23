// What the app's services need of the generated native projects, and no package's plugin sets.
import { appendFile, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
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

/** Only the manifest names this class, so a release build would leave it out, and find no receivers. */
const CAST_RULE = '-keep class com.reactnative.googlecast.GoogleCastOptionsProvider { *; }';

export const withCastRule: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (result) => {
      const { platformProjectRoot } = result.modRequest;
      const file = join(platformProjectRoot, 'app/proguard-rules.pro');
      if (!(await readFile(file, 'utf8')).includes(CAST_RULE)) {
        await appendFile(file, `\n${CAST_RULE}\n`);
      }
      return result;
    },
  ]);

/**
 * The video engine plays on through the speaker when headphones go. Its session takes the pause key.
 * Only while the app is in front: the key goes to whoever played last, and Android hands a sleeping
 * app the news when it wakes.
 */
const PAUSE_WITHOUT_HEADPHONES = `
  private val headphones = object : android.content.BroadcastReceiver() {
    override fun onReceive(context: android.content.Context, intent: android.content.Intent) {
      val audio = context.getSystemService(android.media.AudioManager::class.java) ?: return
      if (!audio.isMusicActive) return
      for (action in listOf(android.view.KeyEvent.ACTION_DOWN, android.view.KeyEvent.ACTION_UP)) {
        audio.dispatchMediaKeyEvent(
          android.view.KeyEvent(action, android.view.KeyEvent.KEYCODE_MEDIA_PAUSE)
        )
      }
    }
  }

  override fun onStart() {
    super.onStart()
    registerReceiver(
      headphones,
      android.content.IntentFilter(android.media.AudioManager.ACTION_AUDIO_BECOMING_NOISY),
    )
  }

  override fun onStop() {
    unregisterReceiver(headphones)
    super.onStop()
  }
`;

export const withPauseWithoutHeadphones: ConfigPlugin = (config) =>
  withMainActivity(config, (result) => {
    const start = 'class MainActivity : ReactActivity() {';
    const { contents } = result.modResults;
    if (!contents.includes(start)) throw new Error('MainActivity begins otherwise');
    if (!contents.includes('ACTION_AUDIO_BECOMING_NOISY')) {
      result.modResults.contents = contents.replace(start, start + PAUSE_WITHOUT_HEADPHONES);
    }
    return result;
  });
