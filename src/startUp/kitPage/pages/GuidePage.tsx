/*
 * Shows the television guide for one channel and one day. The channels come from the 'on-air'
 * section, and the chosen one, or else the first, goes with the bounds of the day into a second
 * query for the programmes. The date and the channel are held by `GuidePage`; the components above
 * it draw what they are given, and only `Programmes` keeps a state of its own, whether ended
 * programmes are shown.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { getHoursAndMinutes } from '@/base/time/digits';
import { DAY, HOUR } from '@/base/time/units';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { VEBO_DEFAULT_SCREENS as SCREEN } from '@/kit/constants/screens';
import { DateTimePicker } from '@/kit/controls/dateTimePicker/DateTimePicker';
import { markChosen } from '@/kit/controls/markChosen';
import type { Asset } from '@/kit/guards/asset';
import { isCatchUp, isLive } from '@/kit/guards/assetKinds';
import type { Broadcast } from '@/kit/guards/broadcast';
import type { PageSection } from '@/kit/guards/pageSection';
import { Image, Interactable, Text, View } from '@/kit/primitives';
import { isFactorTv } from '@/kit/runtime/flags';
import { useTheme } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { pagesClient } from '../clients/contentClient';
import { SideButton } from '../parts/buttons';
import { MenuPage } from '../parts/MenuPage';
import { NotLoaded } from '../parts/NotLoaded';
import { getInset, getPageStyles, isNarrow } from '../parts/pageStyles';

/**
 * Counted from the present moment: on the 10th the picker reaches from the 3rd to the 17th.
 */
const DAYS_BACK = 7;
const DAYS_AHEAD = 7;
/** A day of television ends when most people sleep. */
const FIRST_HOUR = 5;

/**
 * A channel has a transparent border from the start, so choosing it changes colours but moves
 * nothing. `as const` keeps values such as 'row' as literals, which the style types ask for.
 */
const getGuideStyles = createThemedStyles(
  ({ color }) =>
    ({
      head: { paddingHorizontal: getInset(), paddingVertical: 8, flexDirection: 'row' },
      day: {
        // On televisions the arrows stand in it as well.
        minHeight: 44,
        paddingHorizontal: 20,
        borderRadius: 22,
        justifyContent: 'center',
        backgroundColor: color.darker3,
      },
      channels: { paddingHorizontal: getInset(), gap: 10, paddingVertical: 8 },
      channel: {
        width: 104,
        height: 64,
        borderRadius: 8,
        padding: 10,
        borderWidth: 2,
        borderColor: 'transparent',
        backgroundColor: color.darker2,
      },
      chosenChannel: { borderColor: color.primary1, backgroundColor: color.darker4 },
      logo: { flex: 1 },
      time: { width: isFactorTv ? 88 : 56 },
      still: { width: 112, height: 63, borderRadius: 6 },
      over: { opacity: 0.6 },
      bar: {
        height: 3,
        borderRadius: 2,
        backgroundColor: color.progressBarBackground,
        marginTop: 4,
      },
      passed: { height: 3, borderRadius: 2, backgroundColor: color.progressBarLive },
    }) as const,
);

const styles = StyleSheet.create({
  waiting: { height: 64, marginBottom: 12 },
  earlier: { alignItems: 'flex-start', paddingVertical: 8 },
});

/**
 * Any evening hour gives the day it belongs to: 14 May at 21:30 becomes 14 May 05:00 to 15 May
 * 05:00, local time. `setHours` changes its date in place, so it works on a copy and leaves the
 * page's state alone.
 */
function getDay(date: Date) {
  const start = new Date(date);
  start.setHours(FIRST_HOUR, 0, 0, 0);
  return { from: start.getTime(), to: start.getTime() + DAY };
}

/**
 * A press passes the whole programme along and not just its id, so that the details have something
 * to show before their own request ends. Programmes that are over are dimmed, and narrow screens
 * go without the still. `progress` is a fraction: 0.25 fills a quarter of the bar, and a missing
 * value leaves it empty.
 */
function Programme({ programme }: { programme: Broadcast }) {
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const own = getGuideStyles(theme);
  const navigation = useKitNavigation();
  const { start, title, subtitle, still, progress } = programme;
  return (
    <Interactable
      style={[sheet.line, isCatchUp(programme) && own.over]}
      onPress={() => navigation.navigate(SCREEN.DETAILS, programme)}
    >
      <Text style={[sheet.name, own.time]}>{getHoursAndMinutes(new Date(start))}</Text>
      {isNarrow() ? null : <Image source={still ?? undefined} style={own.still} />}
      <View style={sheet.lineTexts}>
        <Text style={sheet.name} numberOfLines={1}>
          {title}
        </Text>
        {subtitle ? (
          <Text style={sheet.note} numberOfLines={1}>
            {subtitle}
          </Text>
        ) : null}
        {isLive(programme) ? (
          <View style={own.bar}>
            <View style={[own.passed, { width: `${(progress ?? 0) * 100}%` }]} />
          </View>
        ) : null}
      </View>
    </Interactable>
  );
}

/**
 * The choice lives in the page: `chosen` marks a channel and `onChoose` reports a press. While the
 * channels load, `chosen` is undefined.
 */
interface ChannelsProps {
  channels: readonly Asset[];
  chosen?: string;
  onChoose: (id: string) => void;
}

/**
 * A tile shows nothing but a logo, so the title is given as its label for screen readers.
 */
function Channels({ channels, chosen, onChoose }: ChannelsProps) {
  const own = getGuideStyles(useTheme().theme);
  return (
    <FlatList
      horizontal
      data={channels}
      keyExtractor={({ id }) => id}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={own.channels}
      renderItem={({ item: { id, title, channelLogo } }) => (
        <Interactable
          {...markChosen(id === chosen)}
          accessibilityLabel={title ?? undefined}
          style={[own.channel, id === chosen && own.chosenChannel]}
          onPress={() => onChoose(id)}
        >
          <Image source={channelLogo ?? undefined} style={own.logo} resizeMode="contain" />
        </Interactable>
      )}
    />
  );
}

/** What has ended today stands behind a button: most come for what is still on. */
function Programmes({ programmes }: { programmes: readonly Broadcast[] }) {
  // Starts again at false for another channel or day, because the page gives this component a key
  // made of both.
  const [showsAll, setShowsAll] = useState(false);
  const current = programmes.filter((programme) => !isCatchUp(programme));
  // The button makes sense only for a mixed day. With 12 of 20 programmes over, 8 are shown behind
  // it; with all or none over, the whole list appears without it.
  const hasBoth = current.length > 0 && current.length < programmes.length;
  // `filter` makes a new array, so the comparison with `current` below is true only when the
  // shortened list is shown, even if both lists hold the same programmes.
  const shown = hasBoth && !showsAll ? current : programmes;
  return (
    <>
      {shown === current ? (
        <View style={styles.earlier}>
          <SideButton title="Earlier today" onPress={() => setShowsAll(true)} />
        </View>
      ) : null}
      {shown.map((programme) => (
        <Programme key={programme.id} programme={programme} />
      ))}
    </>
  );
}

/** One day of one channel. */
export function GuidePage() {
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const own = getGuideStyles(theme);
  // The function runs at the first drawing only, so the date stays put until the viewer picks
  // another.
  const [date, setDate] = useState(() => new Date());
  const [chosen, setChosen] = useState<string>();
  const channels = useQuery({
    queryKey: ['section', 'on-air'],
    queryFn: () => pagesClient.fetchSection('on-air'),
  }) as { data?: PageSection; isError: boolean; refetch: () => Promise<unknown> };
  // Stays undefined until the channels are there, which holds back the query for the day.
  const channelId = chosen ?? channels.data?.items?.[0]?.id;
  const { from, to } = getDay(date);
  // The key has `from` and not the date itself: 18:00 and 21:30 of one day share the same start
  // and thus the same cache entry.
  const day = useQuery({
    queryKey: ['guide', channelId, from],
    queryFn: () => pagesClient.fetchGuide(from, to, channelId),
    enabled: channelId !== undefined,
  });
  // One channel is asked for, so the first entry is the one. A programme that began up to an hour
  // before the day is kept: with a start at 05:00, one from 04:15 stays and one from 03:30 goes.
  const programmes = day.data?.[0]?.programs?.filter(({ start }) => start >= from - HOUR);
  // A failure counts only where there is nothing to show; older data outlives a failed refetch.
  const isMissing = (channels.isError && !channels.data) || (day.isError && !day.data);
  // Without channels there may be no id to ask the day for, so they are fetched again first.
  const retry = () => void (channels.data ? day.refetch() : channels.refetch());
  // An empty list of programmes still counts as loaded and ends the placeholder rows, which stand
  // only while there is neither an answer nor a failure.
  return (
    <MenuPage>
      <View style={own.head}>
        <DateTimePicker
          style={own.day}
          value={date}
          minimumDate={new Date(Date.now() - DAYS_BACK * DAY)}
          maximumDate={new Date(Date.now() + DAYS_AHEAD * DAY)}
          onChange={(_event, next) => setDate(next)}
        />
      </View>
      <Channels channels={channels.data?.items ?? []} chosen={channelId} onChoose={setChosen} />
      {isMissing ? <NotLoaded onRetry={retry} /> : null}
      <View style={sheet.inset}>
        {programmes ? <Programmes key={`${channelId} ${from}`} programmes={programmes} /> : null}
        {programmes || isMissing
          ? null
          : [0, 1, 2, 3, 4].map((row) => (
              <View key={row} style={[sheet.waiting, styles.waiting]} />
            ))}
      </View>
      <View style={sheet.end} />
    </MenuPage>
  );
}
