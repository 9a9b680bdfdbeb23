import type { DeviceSettingsState, DeviceStorageAction } from '@/base/storage';
import type { ItemModel } from '@/models/items';
import type { EpgCategory, MySubscriptions } from '@/models/records/home';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import type { ParentalLockConfig } from '@/models/rules/parentalControlRules';
import type { AppManager, UserData } from '../manager';

/** What the player is to play. */
export interface PlayerData {
  item: ItemModel;
  isTrailer?: boolean;
  offline?: boolean;
  /** A change makes the player fetch the stream again. */
  streamUrl?: string;
  /** Play an archived programme from its start. */
  shouldRewindToStart?: boolean;
  /** No stream is fetched. */
  isLiveRecording?: boolean;
}

/** Each value has a setter of its name, which replaces it; setters never change. */
export interface StoreValues {
  /** Empty until the stored settings are loaded. */
  deviceStorageState: DeviceSettingsState;
  /** Nothing while nobody is signed in. */
  userData: UserData | undefined;
  /** The language chosen in this run. */
  language: string | undefined;
  /** A value opens the player, none closes it. */
  playerData: PlayerData | null | undefined;
  tolvaConfig: TolvaConfig | undefined;
  categories: EpgCategory[];
  parentalLockConfig: ParentalLockConfig;
  /** 0: all packages. */
  packageFilter: number;
  epgSelectedListMode: string;
  /** Ids of the channels that the guide's filter leaves. */
  epgFilteredChannels: number[];
  epgCategories: EpgCategory[];
  isVideoBlocked: boolean;
  mySubscriptions: MySubscriptions | undefined;
  continueWatchingEnabled: boolean;
  isGracePeriod: boolean;
  dataSaverValue: boolean;
}

type WithoutSetter = 'deviceStorageState' | 'mySubscriptions';

type StoreSetters = {
  readonly [Name in Exclude<keyof StoreValues, WithoutSetter> as `set${Capitalize<Name>}`]: (
    value: Name extends 'userData' ? StoreValues[Name] | null : StoreValues[Name],
  ) => void;
};

export interface StoreContextValue extends Readonly<StoreValues>, StoreSetters {
  readonly appManager: AppManager;
  readonly deviceStorageDispatch: (action: DeviceStorageAction) => void;
  /** The user also has the operator's television at home. Not set while nobody is signed in. */
  readonly isIPTVAvailable: boolean | undefined;
  /** Shared by the player's controls and its seek bar, written in place: it redraws nobody. */
  readonly progressInfo: { current: unknown };
}
