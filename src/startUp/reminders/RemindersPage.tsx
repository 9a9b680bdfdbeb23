/*
 * Lists the next programme of each channel with a button for every reminder option, and can open
 * the app at the guide in place of the list. `useNextPrograms` loads the programmes through the
 * store's API, `Program` sets and cancels reminders through the notifications context, and
 * `RemindersPage` decides which of the two views is shown. The change to the guide has a fixed
 * order: first the address, then the state that makes `App` load.
 */
import { lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { fontStyles, Theme } from '@/base/theme';
import { getHoursAndMinutes } from '@/base/time/digits';
import { NotificationsContextProvider } from '@/features/guide/reminders';
import { ProgramModel } from '@/models/items';
import { WATCH_TV_SECTION } from '@/models/routes';
import { DevelopmentApp } from '@/navigation/developmentPage/DevelopmentApp';
import { launchQuery } from '@/platform/launchQuery';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { useNotifications } from '@/state/contexts/notifications';
import { useStore } from '@/state/store';
import { ActivityIndicator, ALL_EDGES, Background, Button, SafeArea } from '@/ui';

const CHANNEL_COUNT = 20;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: Theme.primaryMargin, gap: 1.5 * Theme.BU },
  program: { gap: Theme.BU / 2 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: Theme.BU / 2 },
});

// Reads the address while it loads, so it must not load before it is wanted.
const App = lazy(() => import('../App'));

/** The next programme of each channel. */
function useNextPrograms(): ProgramModel[] | undefined {
  const appManager = useStore((store) => store.appManager);
  const { setError } = useAppErrorHandler();
  const [programs, setPrograms] = useState<ProgramModel[]>();
  // As an effect event it can use the current `appManager` and `setError`, while the effect below
  // still runs for the mount alone.
  const load = useEffectEvent(async () => {
    try {
      const params = { list: 'live', limit: CHANNEL_COUNT } as const;
      const { items } = await appManager.getApi().fetchChannels(params);
      // A channel without a next programme drops out: of three channels where the second has none,
      // two programmes remain. The list is set even when empty, which ends the waiting indicator;
      // undefined means not loaded yet.
      setPrograms(items.flatMap(({ next }) => (next ? [new ProgramModel(next)] : [])));
    } catch (error) {
      setError({ error, screenId: 'reminders' });
    }
  });
  // `void` keeps the promise from being returned, since React would take a returned value for the
  // cleanup function.
  useEffect(() => void load(), []);
  return programs;
}

function Program({ program }: { program: ProgramModel }) {
  // The context may lack its options and functions, hence the empty list here and the optional
  // calls below.
  const {
    notificationOptions = [],
    notifications,
    scheduleNotification,
    cancelNotificationByItem,
  } = useNotifications();
  // The offset of the reminder set for this programme, undefined without one. It decides what a
  // press does: at 10, the button for 10 cancels the reminder, while the button for 5 schedules
  // the programme with 5. Without a reminder all buttons look secondary and each of them
  // schedules.
  const current = notifications?.[program.getId()]?.timeOffsetMin;
  return (
    <View style={styles.program} testID={`program_${program.getId()}`}>
      <Text style={fontStyles.subtitle}>
        {`${program.getChannelName()}, ${getHoursAndMinutes(program.getStartTime())}: ${program.getTitle()}`}
      </Text>
      <View style={styles.options}>
        {notificationOptions.map(({ getLabel, value }) => (
          <Button
            key={value}
            title={getLabel()}
            isSecondary={value !== current}
            onPress={() =>
              value === current
                ? cancelNotificationByItem?.(program)
                : scheduleNotification?.(program, value)
            }
          />
        ))}
      </View>
    </View>
  );
}

function Programs({ onOpenGuide }: { onOpenGuide: () => void }) {
  const programs = useNextPrograms();
  // Waits for undefined only; an empty list still shows the page with its button to the guide.
  if (!programs) return <ActivityIndicator />;
  return (
    <Background>
      <SafeArea edges={ALL_EDGES} style={styles.screen}>
        <ScrollView contentContainerStyle={styles.page}>
          <Button title="To the guide" onPress={onOpenGuide} />
          {programs.map((program) => (
            <Program key={program.getId()} program={program} />
          ))}
        </ScrollView>
      </SafeArea>
    </Background>
  );
}

/**
 * For those who build the app: sets reminders, which no page does so far. The guide opens in the
 * same process, since browsers keep reminders no longer than that.
 */
export default function RemindersPage() {
  // Nothing sets this back to false: once the guide is open, it stays for as long as this page is
  // mounted.
  const [isGuideOpen, setGuideOpen] = useState(false);
  const openGuide = () => {
    // Phones have no address: there the app opens at its first page.
    if (typeof history !== 'undefined') {
      const search = launchQuery.get();
      // The other parameters are kept: `reminders=1&a=2` leaves `a=2` behind the path of the
      // guide.
      search.delete('reminders');
      // Changes the address without loading the page again, which would end the process and the
      // reminders with it. It has to come before the state changes, because rendering `App` starts
      // its import, and that reads the address.
      history.replaceState(null, '', `/${WATCH_TV_SECTION}/TvGuide?${search}`);
    }
    setGuideOpen(true);
  };
  // The app takes the place of the whole tree below, its providers included, and doesn't run
  // inside them.
  if (isGuideOpen) {
    return (
      <Suspense fallback={<ActivityIndicator />}>
        <App />
      </Suspense>
    );
  }
  // `Program` reads the notifications context, so the provider has to enclose the list.
  return (
    <DevelopmentApp>
      <NotificationsContextProvider>
        <Programs onOpenGuide={openGuide} />
      </NotificationsContextProvider>
    </DevelopmentApp>
  );
}
