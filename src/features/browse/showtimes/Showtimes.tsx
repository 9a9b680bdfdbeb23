import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { getDayDotMonth } from '@/base/time/digits';
import { formatShortDay } from '@/base/time/words';
import { getErrorMessage } from '@/models/failures/errorMessage';
import type { ProgramModel } from '@/models/items';
import type { SectionRoutes } from '@/models/routes';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { logEvent, useStore } from '@/state/store';
import { ActivityIndicator, Background, Hr, NoDataText, PageNotice } from '@/ui';
import { Showtime } from './Showtime';

/** As wide as the header's line. */
const MAX_WEB_WIDTH = 1280;

const styles = StyleSheet.create({
  list: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: Device.isWeb ? MAX_WEB_WIDTH : undefined,
    paddingTop: 30,
    paddingHorizontal: Theme.primaryMargin,
    paddingBottom: Theme.primaryPaddingBottom,
  },
});

/** "Mo., 05.03" */
function getStartDate(program: ProgramModel): string {
  const start = program.getStartTime();
  return `${formatShortDay(start)}, ${getDayDotMonth(start)}`;
}

function describe(program: ProgramModel): string {
  const airTime = program.getMetaData().getAirTimeString();
  return airTime ? `${getStartDate(program)} | ${airTime}` : '';
}

interface Loaded {
  /** What they were asked for; empty before the first answer. */
  request: string;
  programs: readonly ProgramModel[];
  failure?: string;
}

function useShowtimes({
  seriesName: title,
  channelId = '',
  endTime,
}: NonNullable<SectionRoutes['Showtimes']>) {
  const appManager = useStore((store) => store.appManager);
  const { setError } = useAppErrorHandler();
  const [openedAt] = useState(Date.now);
  const [attempt, setAttempt] = useState(0);
  const [loaded, setLoaded] = useState<Loaded>({ request: '', programs: [] });
  const request = JSON.stringify([title, channelId, attempt]);

  const ask = useEffectEvent(() =>
    appManager.getApi().fetchShowTimes({ title, channelId, endTime: endTime ?? openedAt }),
  );
  const reportFailure = useEffectEvent((error: unknown) =>
    setError({ error, screenId: 'showtimes', isToldByPage: loaded.programs.length === 0 }),
  );
  useEffect(() => {
    let isCurrent = true;
    ask().then(
      (programs) => {
        if (isCurrent) setLoaded({ request, programs });
      },
      (error) => {
        if (!isCurrent) return;
        reportFailure(error);
        setLoaded(({ programs }) => ({ request, programs, failure: getErrorMessage(error) }));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [request]);

  return {
    ...loaded,
    isLoading: loaded.request !== request,
    retry: () => setAttempt((count) => count + 1),
  };
}

/** The coming showings of a programme on its channel. */
export function Showtimes() {
  const navigation = useNavigation();
  const params = (useRoute().params ?? {}) as NonNullable<SectionRoutes['Showtimes']>;
  const { programs, failure, isLoading, retry } = useShowtimes(params);

  const report = useEffectEvent((subtype: string) =>
    logEvent({ type: 'action', subtype, content1: String(params.programId ?? '') }),
  );
  useEffect(() => {
    report('showtimesOpen');
    return () => report('showtimesClose');
  }, []);

  const drawContent = () => {
    if (isLoading) return <ActivityIndicator />;
    if (failure && programs.length === 0) return <PageNotice message={failure} onRetry={retry} />;
    if (programs.length === 0) return <NoDataText />;
    return (
      <FlatList
        data={programs}
        keyExtractor={(program) => String(program.getId())}
        ListHeaderComponent={Hr}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }) => (
          <>
            <Showtime
              text={describe(item)}
              channelName={item.getChannelName()}
              index={index}
              onPress={() => navigation.navigate('Details', { item })}
            />
            <Hr />
          </>
        )}
      />
    );
  };
  return <Background>{drawContent()}</Background>;
}
