/*
 * Follows the login and the consents switch in the store, so the menu changes with either.
 */
import { useStore } from '@/state/store';
import { getSettingsSections } from './settingsSections';

export const useSettingsSections = () =>
  getSettingsSections(
    useStore((store) => store.userData),
    useStore((store) => store.tolvaConfig?.nativeConsentsEnabled),
  );
