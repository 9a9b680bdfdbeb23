/*
 * Compares the platform, factor and engine from `buildValues` with known names and exports the
 * answers as constants. The functions at the end return these same constants, so both forms agree
 * for as long as the program runs. Platform and engine are independent: a browser may play another
 * device, and then the platform names that device while the engine stays that of a browser.
 */
import * as ID from '../constants/platformConstants';
import { engine, factor, platform } from './buildValues';

// Worked out once, so that a branch on the platform costs a field read while drawing.
export const isPlatformAndroid = platform === ID.ANDROID;
export const isPlatformAndroidtv = platform === ID.ANDROID_TV;
export const isPlatformFiretv = platform === ID.FIRE_TV;
export const isPlatformAndroidwear = platform === ID.ANDROID_WEAR;
export const isPlatformIos = platform === ID.IOS;
export const isPlatformTvos = platform === ID.TVOS;
/**
 * False in a browser that plays a television, and in one whose device info names another platform.
 * Code that needs to know whether a browser draws should look at `isEngineRnWeb`.
 */
export const isPlatformWeb = platform === ID.WEB;
export const isPlatformWebos = platform === ID.WEBOS;
/**
 * Also true in a browser that plays a television, because the platform is then set to `TIZEN`.
 */
export const isPlatformTizen = platform === ID.TIZEN;
export const isPlatformTizenwatch = platform === ID.TIZEN_WATCH;
export const isPlatformTizenmobile = platform === ID.TIZEN_MOBILE;
export const isPlatformMacos = platform === ID.MACOS;
export const isPlatformWindows = platform === ID.WINDOWS;
export const isPlatformLinux = platform === ID.LINUX;
export const isPlatformFirefoxos = platform === ID.FIREFOX_OS;
export const isPlatformFirefoxtv = platform === ID.FIREFOX_TV;
export const isPlatformKaios = platform === ID.KAIOS;
export const isPlatformWebtv = platform === ID.WEBTV;
export const isPlatformXbox = platform === ID.XBOX;

/**
 * `buildValues` yields "tv", "browser" or "mobile", so exactly one of these five flags is true.
 */
export const isFactorBrowser = factor === 'browser';
export const isFactorDesktop = factor === 'desktop';
export const isFactorMobile = factor === 'mobile';
export const isFactorTv = factor === 'tv';
export const isFactorWatch = factor === 'watch';

/**
 * The engine follows `Platform.OS` and not the device that is played.
 */
export const isEngineRn = engine === 'engine-rn';
export const isEngineRnWeb = engine === 'engine-rn-web';
export const isEngineRnNext = engine === 'engine-rn-next';
export const isEngineRnElectron = engine === 'engine-rn-electron';
export const isEngineRnMacos = engine === 'engine-rn-macos';
export const isEngineRnWindows = engine === 'engine-rn-windows';

/**
 * Typed as plain strings so that `includes` accepts any platform name.
 */
const WEB_PLATFORMS: string[] = [
  ID.WEB,
  ID.TIZEN,
  ID.WEBOS,
  ID.MACOS,
  ID.TIZEN_MOBILE,
  ID.TIZEN_WATCH,
];
const NATIVE_PLATFORMS: string[] = [
  ID.ANDROID,
  ID.ANDROID_TV,
  ID.FIRE_TV,
  ID.ANDROID_WEAR,
  ID.IOS,
  ID.TVOS,
];

/**
 * These two go by the platform, despite the word engine in their names: a browser that plays an
 * Android phone counts as native here. A platform on neither list, such as `XBOX` or `KAIOS`,
 * makes both false.
 */
export const isEngineWeb = WEB_PLATFORMS.includes(platform);
export const isEngineNative = NATIVE_PLATFORMS.includes(platform);

/**
 * Nothing is worked out on a call, so these cost no more than reading the constant.
 */
export const isBrowser = () => isFactorBrowser;
export const isDesktop = () => isFactorDesktop;
export const isMobile = () => isFactorMobile;
export const isTv = () => isFactorTv;
export const isWatch = () => isFactorWatch;

export const isAndroid = () => isPlatformAndroid;
export const isAndroidtv = () => isPlatformAndroidtv;
export const isFiretv = () => isPlatformFiretv;
export const isAndroidwear = () => isPlatformAndroidwear;
export const isIos = () => isPlatformIos;
export const isTvos = () => isPlatformTvos;
export const isWeb = () => isPlatformWeb;
export const isWebos = () => isPlatformWebos;
export const isTizen = () => isPlatformTizen;
export const isTizenwatch = () => isPlatformTizenwatch;
export const isTizenmobile = () => isPlatformTizenmobile;
export const isMacos = () => isPlatformMacos;
export const isWindows = () => isPlatformWindows;
export const isFirefoxos = () => isPlatformFirefoxos;
export const isFirefoxtv = () => isPlatformFirefoxtv;
export const isKaios = () => isPlatformKaios;
export const isWebtv = () => isPlatformWebtv;
