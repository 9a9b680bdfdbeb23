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
    </View>
  );
}
