import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';
import { playLive } from '@/models/rules/assetHelpers';
import { ProgramList } from '@/shared/liveLists';
import { useOpenPlayer } from '@/shared/player';
import { PageNotice } from '@/ui';
import type { useLivePrograms } from './useLivePrograms';

interface TvGuidePreviewProps {
  live: ReturnType<typeof useLivePrograms>;
  /** Above the list; scrolls with it. */
  children?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  style?: StyleProp<ViewStyle>;
}

/** What is on now on every channel: a logo plays the channel, a title tells about the programme. */
export function TvGuidePreview({ live, children, refreshControl, style }: TvGuidePreviewProps) {
  const navigation = useNavigation();
  const openPlayer = useOpenPlayer();
  return (
    <ProgramList
      items={live.programs}
      isLoading={live.isLoading}
      hasFailed={live.failure !== ''}
      onSelectChannel={(item) => void openPlayer({ item: playLive(item) })}
      onSelectProgram={(item) => navigation.navigate('Details', { item })}
      refreshControl={refreshControl}
      style={style}
    >
      {children}
      {live.failure ? <PageNotice message={live.failure} onRetry={live.refresh} /> : null}
    </ProgramList>
  );
}
