import { NetInfoProvider } from '../offline/NetInfoProvider';
import { Splash } from './Splash';
import { APP_TEST_IDS, SPLASH_SCREEN_STATES, type SplashState } from './states';
import {
  type SplashInputs,
  type StaticSplashConfig,
  useSplashViewModel,
} from './useSplashViewModel';

interface KitSplashScreenProps {
  state: SplashState;
  staticSplashConfig?: StaticSplashConfig;
  splashAnimationDuration?: number;
}

export function KitSplashScreen({
  state,
  staticSplashConfig,
  splashAnimationDuration,
}: KitSplashScreenProps) {
  switch (state) {
    case SPLASH_SCREEN_STATES.FINISHED:
      return <NetInfoProvider />;
    case SPLASH_SCREEN_STATES.ERROR:
      return null;
    default:
      return (
        <Splash
          testID={APP_TEST_IDS.SPLASH_SCREEN}
          staticSplashConfig={staticSplashConfig}
          animationDuration={splashAnimationDuration}
        />
      );
  }
}

/** Covers the app until its start-up task is done, then watches the network. */
export function KitSplashScreenMain(inputs: SplashInputs) {
  const { state, staticSplashConfig, splashAnimationDuration } = useSplashViewModel(inputs);
  return (
    <KitSplashScreen
      state={state}
      staticSplashConfig={staticSplashConfig}
      splashAnimationDuration={splashAnimationDuration}
    />
  );
}
