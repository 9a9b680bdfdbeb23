/*
 * Picks the settings page once, when the module loads, by the kind of device.
 */
import { Device } from '@/base/device';
import { SettingsPage } from './SettingsPage';
import { SettingsPageLargeScreen } from './SettingsPageLargeScreen';

export const Settings = Device.isTabletOrWeb ? SettingsPageLargeScreen : SettingsPage;
