import { View } from '@/kit/primitives';
import { useFeature } from '@/kit/settings/useFeature';
import { useFeatureSwitch } from '../state/useFeatureSwitch';
import { SwitchLine } from './lines';

/** What the operator of the application decides, to be tried out. */
export function Features() {
  const change = useFeatureSwitch();
  const guests = useFeature('guestMode');
  const signIn = useFeature('signIn');
  const providers = useFeature('adobePrimetime');
  const nextEpisodes = useFeature('binge_watching');
  const casting = useFeature('casting_options');
  return (
    <View>
      <SwitchLine
        title="Guests may watch"
        note="Films and channels play without signing in"
        isOn={guests?.allowWatchContent === true}
        onChange={(isOn) => change({ guestMode: { enabled: isOn, allowWatchContent: isOn } })}
      />
      <SwitchLine
        title="Sign-in"
        note="The application has accounts of its own"
        isOn={signIn?.enabled === true}
        onChange={(enabled) => change({ signIn: { enabled } })}
      />
      <SwitchLine
        title="TV providers"
        note="A provider decides who may watch, in place of region, subscription and purchase"
        isOn={providers?.enabled === true}
        onChange={(enabled) => change({ adobePrimetime: { enabled } })}
      />
      <SwitchLine
        title="Next episode"
        note="Begins by itself during the credits"
        isOn={nextEpisodes?.enabled === true}
        onChange={(enabled) => change({ binge_watching: { enabled } })}
      />
      <SwitchLine
        title="Google Cast"
        note="The player can hand over to a receiver"
        isOn={casting?.chromecast !== 'none'}
        onChange={(isOn) => change({ casting_options: { chromecast: isOn ? 'all' : 'none' } })}
      />
    </View>
  );
}
