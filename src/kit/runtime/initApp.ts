import i18next, { type InitOptions } from 'i18next';
import { LogBox } from 'react-native';
import { Device } from '@/base/device';
import { i18nVeboDefault } from '../texts/i18nConfig';
import { registerIconFonts } from './fonts';
import { initLocale } from './initLocale';
import { mergeTrees } from './mergeTrees';
import {
  FocusedSectionId,
  IsTablet,
  LastFocusedPageTags,
  LayoutScrollView,
  TvDrawer,
} from './runtimeGlobals';

/** Start of an application built on the kit; its own translations are laid over those of the kit. */
export function initApp({ i18nOptions }: { i18nOptions?: InitOptions } = {}): void {
  LastFocusedPageTags.clear();
  IsTablet.set(Device.isTablet);
  LayoutScrollView.clear();
  TvDrawer.clear();
  FocusedSectionId.set(0);
  registerIconFonts();
  // Its language is found a moment after the start, so a second call may come in between.
  if (!i18next.isInitialized && !i18next.isInitializing) {
    initLocale(i18nOptions ? mergeTrees(i18nOptions, i18nVeboDefault, true) : i18nVeboDefault);
  }
  LogBox.ignoreAllLogs();
}
