import { account, auth, manageDevices, password, pin, profiles, register } from './account';
import { cleeng } from './cleeng';
import { common } from './common';
import { asset, epg, favorites, myContent, search, sorting, watchHistory } from './content';
import { error } from './error';
import {
  adobePrimetime,
  analytics,
  appExit,
  appStart,
  date,
  footer,
  home,
  keyboard,
  notifications,
  onboarding,
  socialSharing,
} from './general';
import { chromecast, player } from './player';
import { svod, tvod, vod } from './purchases';
import { downloads, recordings, reminders } from './recordings';
import { settings } from './settings';

/** Every text of the kit, in the one language that it ships. Values are filled in by ICU rules. */
export const VEBO_EN_TRANSLATIONS = {
  account,
  adobePrimetime,
  analytics,
  appExit,
  appStart,
  asset,
  auth,
  chromecast,
  cleeng,
  common,
  date,
  downloads,
  epg,
  error,
  favorites,
  footer,
  home,
  keyboard,
  manageDevices,
  myContent,
  notifications,
  onboarding,
  password,
  pin,
  player,
  profiles,
  recordings,
  register,
  reminders,
  search,
  settings,
  socialSharing,
  sorting,
  svod,
  tvod,
  vod,
  watchHistory,
};
