/*
 * Draws the guide as a plain list with one programme for each channel. It takes the props of the
 * full grid but uses only five of them, and its footer shows either the failure with a retry or
 * the loading indicator.
 */
import { FlatList, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { getHoursAndMinutes } from '@/base/time';
import { Button, PressArea } from '@/ui';
import type { EpgGridProps } from './grid/types';

/** One line for each channel, until the grid is there. */
export const EpgGrid = ({
  data,
  failure,
  loadingIndicator,
  onPressCell,
  onVerticalEndReached,
}: EpgGridProps) => (
  <FlatList
    data={data}
    keyExtractor={({ channel }) => String(channel.channelId)}
    onEndReached={onVerticalEndReached}
    ListFooterComponent={
      failure ? (
        <View>
          <Text style={{ color: Theme.primaryTextColor }}>{failure.message}</Text>
          <Button title="Try again" onPress={failure.onRetry} />
        </View>
      ) : (
        <>{loadingIndicator()}</>
      )
    }
    renderItem={({ item: { channel, programs } }) => {
      const now = Date.now();
      // The first programme that has not ended: at 20:15, one that ends at 20:00 is passed over
      // for the next. If all are over, the first stands in; a channel without programmes shows its
      // name alone and ignores presses.
      const program = programs.find((one) => one.getEndTime() > now) ?? programs[0];
      return (
        <PressArea onPress={() => program && onPressCell(program)}>
          <Text style={{ color: Theme.primaryTextColor, padding: 12 }}>
            {channel.name}
            {program
              ? ` ${getHoursAndMinutes(program.getStartTime())} ${program.data.isLocked ? 'locked' : program.data.name}`
              : ''}
          </Text>
        </PressArea>
      );
    }}
  />
);
