export { KitSplashScreenMain as default, KitSplashScreenMain as Main } from './KitSplashScreen';
export { getSplashScreenStyles, Splash } from './Splash';
export { APP_TEST_IDS, SPLASH_PROMISE_STATE, SPLASH_SCREEN_STATES } from './states';
export { useSplashViewModel } from './useSplashViewModel';
