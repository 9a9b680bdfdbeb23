/*
 * Looks up the showings of the programme named by the route's parameters and lists them, each row
 * leading to its details. A hook makes the request and hands errors to the app's error handler,
 * while the component chooses between spinner, failure notice with retry, empty text and list.
 * Opening and leaving the page are logged as well.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { getDayDotMonth } from '@/base/time/digits';
import { formatShortDay } from '@/base/time/words';
import { getErrorMessage } from '@/models/failures/errorMessage';
import type { ProgramModel } from '@/models/items';
import type { SectionRoutes } from '@/models/routes';
import { useLookUp } from '@/shared/form';
import { usePushPage } from '@/shared/pages';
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

/**
 * Without an air time the whole text is empty, so no date is left standing before a bare
 * separator.
 */
function describe(program: ProgramModel): string {
  const airTime = program.getMetaData().getAirTimeString();
  return airTime ? `${getStartDate(program)} | ${airTime}` : '';
}

function useShowtimes({
  seriesName: title,
  channelId = '',
  endTime,
}: NonNullable<SectionRoutes['Showtimes']>) {
  const appManager = useStore((store) => store.appManager);
  const { setError } = useAppErrorHandler();
  // `Date.now` is passed, not called, so React runs it once on mount. Later renders and retries
  // keep the same moment as the fallback for `endTime`.
  const [openedAt] = useState(Date.now);
  const { answer, error, isBusy, askAgain } = useLookUp([title, channelId], () =>
    appManager.getApi().fetchShowTimes({ title, channelId, endTime: endTime ?? openedAt }),
  );

  // An effect event sees the current `error` and `setError` without either being a dependency. The
  // effect below thus runs for a new error, not whenever the handler changes.
  const report = useEffectEvent(() =>
    setError({ error, screenId: 'showtimes', isToldByPage: true }),
  );
  useEffect(() => {
    if (error) report();
  }, [error]);

  // The list is empty while the request runs and after a failure too, so it alone does not mean
  // that there are no showings.
  return { programs: answer ?? [], error, isBusy, askAgain };
}

/** The coming showings of a programme on its channel. */
export function Showtimes() {
  const pushPage = usePushPage();
  // The route may come without parameters; the empty object lets the hook's defaults apply.
  const params = (useRoute().params ?? {}) as NonNullable<SectionRoutes['Showtimes']>;
  const { programs, error, isBusy, askAgain } = useShowtimes(params);

  const report = useEffectEvent((subtype: string) =>
    logEvent({ type: 'action', subtype, content1: String(params.programId ?? '') }),
  );
  // No dependencies: the opening is logged on mount and the closing by the cleanup on unmount.
  useEffect(() => {
    report('showtimesOpen');
    return () => report('showtimesClose');
  }, []);

  const drawContent = () => {
    // The order of these checks matters. With the empty check first, the text for no data would
    // flash up during loading and would hide a failure.
    if (isBusy) return <ActivityIndicator />;
    if (error) return <PageNotice message={getErrorMessage(error)} onRetry={askAgain} />;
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
              onPress={() => pushPage('Details', { item })}
            />
            <Hr />
          </>
        )}
      />
    );
  };
  return <Background>{drawContent()}</Background>;
}
