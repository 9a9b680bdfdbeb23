import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Image } from '@/kit/primitives';
import type { ProgramModel } from '@/models/items';
import type { ChannelRecord } from '@/models/records/catalogue';
import { getProgressPercentage } from '@/models/rules/assetHelpers';
import {
  getParentalRatingByModel,
  isContentBlocked,
  isContentHidden,
  isContentLocked,
  type ParentalLockConfig,
} from '@/models/rules/parentalControlRules';
import { hoverStyles, Icon, LineIndicator, PressArea } from '@/ui';
import {
  createAdultLockedDescription,
  createLiveDescription,
  createNextDescription,
  type ProgramDescription,
} from './descriptions';

/** Gets the programme on air and the next one; either is empty where the channel tells none. */
export type SelectHandler = (live: ProgramModel, next: ProgramModel) => void;

export interface ListItemProps {
  channel: ChannelRecord;
  liveItem: ProgramModel;
  nextItem: ProgramModel;
  parentalLockConfig: ParentalLockConfig;
  /** A press on the logo. */
  onSelectChannel: SelectHandler;
  /** A press on the texts. */
  onSelectProgram: SelectHandler;
  isHighlighted?: boolean;
  /** Leaves the category out of the titles. */
  genreDataHide?: boolean;
}

export const ROW_HEIGHT = Device.isWeb ? 70 : 65;

const LOGO_WIDTH = 50;

export const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', height: ROW_HEIGHT },
  // A tenth of a narrow phone has no room for a logo.
  logoColumn: {
    width: '10%',
    minWidth: LOGO_WIDTH + Theme.BU,
    alignItems: 'center',
    justifyContent: 'center',
  },
  textColumn: { flex: 1, justifyContent: 'center', paddingRight: Theme.BU / 2 },
});

const styles = StyleSheet.create({
  highlighted: { backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  logo: { width: LOGO_WIDTH, height: 35 },
  lock: { width: 27, height: 27 },
  text: { fontFamily: Theme.regularFont, fontSize: 18, color: Theme.primaryTextColor },
  title: { fontSize: 24 },
  next: { color: Theme.secondaryTextColor },
  progress: { position: 'absolute', left: 0, bottom: 0 },
});

const getPrefix = ({ startTime }: ProgramDescription) =>
  startTime ? `${startTime}\u00a0|\u00a0` : '';

/** One channel with what it shows now and next. */
export function ListItem({
  channel,
  liveItem,
  nextItem,
  parentalLockConfig,
  onSelectChannel,
  onSelectProgram,
  isHighlighted = false,
  genreDataHide = false,
}: ListItemProps) {
  if (isContentHidden(liveItem.isAdult(), parentalLockConfig)) return null;
  const isLocked = isContentLocked(liveItem.isAdult(), parentalLockConfig);
  const isBlocked = isContentBlocked(getParentalRatingByModel(liveItem), parentalLockConfig);
  const live = isLocked
    ? createAdultLockedDescription(liveItem)
    : createLiveDescription(liveItem, genreDataHide);
  const next = isLocked
    ? createAdultLockedDescription(nextItem)
    : createNextDescription(nextItem, genreDataHide);

  return (
    <View style={[rowStyles.row, isHighlighted && styles.highlighted]}>
      <PressArea
        style={rowStyles.logoColumn}
        hoverStyle={hoverStyles.row}
        accessibilityLabel={channel.name}
        onPress={() => onSelectChannel(liveItem, nextItem)}
      >
        {isLocked || isBlocked ? (
          <Icon name="lock" style={styles.lock} />
        ) : (
          <Image source={channel.logoUrl} noFallback resizeMode="contain" style={styles.logo} />
        )}
      </PressArea>
      <PressArea
        style={rowStyles.textColumn}
        hoverStyle={hoverStyles.row}
        aria-selected={isHighlighted}
        onPress={() => onSelectProgram(liveItem, nextItem)}
      >
        <Text numberOfLines={1} style={styles.text}>
          {getPrefix(live)}
          {/* A channel that tells no programme still has a name to be chosen by. */}
          <Text style={styles.title}>{live.title || channel.name}</Text>
        </Text>
        {nextItem.getStartTime() ? (
          <Text numberOfLines={1} style={[styles.text, !isHighlighted && styles.next]}>
            {getPrefix(next) + next.title}
          </Text>
        ) : null}
      </PressArea>
      <LineIndicator progress={getProgressPercentage(liveItem)} style={styles.progress} />
    </View>
  );
}
