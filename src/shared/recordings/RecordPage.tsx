import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { AnyProgramModel } from '@/models/items';
import { getRecordingForItem } from '@/models/rules/recordingHelpers';
import type { ReportedError } from '@/state/contexts/appErrorHandler';
import { ActivityIndicator, Hr, InfoBox, ModalHeader, SafeArea } from '@/ui';
import { RecordPageButtons } from './RecordPageButtons';
import { RecordPlatformSelector } from './RecordPlatformSelector';
import { getActionOfPage, pageConfig, type RecordingPage } from './recordingPages';
import { useChosenPlatforms } from './recordingPlatforms';
import { useRecordRequests } from './useRecordRequests';

interface RecordPageProps {
  /** With its recordings. */
  item: AnyProgramModel;
  page: RecordingPage;
  /** True: there is nothing left of what the page below shows. */
  onClose: (value?: boolean) => void;
  /** Something was recorded, cancelled or deleted; comes before `onClose`. */
  onRecordStateChanged: () => void;
  orientation?: 'portrait' | 'landscape';
  style?: StyleProp<ViewStyle>;
  withModalHeader?: boolean;
  /** False: what lies beside it stays in use, with its keys. */
  isModal?: boolean;
  width?: number;
  setError?: (report: ReportedError) => void;
  /** The app modal's, for the warning that the storage is almost full. */
  setModalContent?: (content: ReactNode) => void;
}

const WEB_WIDTH = 510;
const ignore = () => {};

const styles = StyleSheet.create({
  dialog: {
    flex: 1,
    alignItems: 'center',
    backgroundColor: Theme.primaryBackgroundColor,
  },
  scroll: { width: Device.isWeb ? WEB_WIDTH : '100%', maxWidth: '100%' },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingVertical: 24,
    paddingHorizontal: Theme.BU,
    gap: Theme.BU,
  },
  landscapeContent: { paddingHorizontal: 48, paddingVertical: 12, gap: 12 },
  title: { marginBottom: 0 },
});

/** Records a programme or its series, cancels that, or deletes what was recorded. */
export function RecordPage({
  item,
  page,
  onClose,
  onRecordStateChanged,
  orientation = 'portrait',
  style,
  withModalHeader = true,
  isModal = true,
  width,
  setError = ignore,
  setModalContent = ignore,
}: RecordPageProps) {
  const isLandscape = orientation === 'landscape';
  const hasHeader = withModalHeader && !isLandscape;
  const action = getActionOfPage(page);
  const { owned, chosen, choose } = useChosenPlatforms();
  const { accept, isBusy, message } = useRecordRequests({
    item,
    chosen,
    isLandscape,
    onClose,
    onRecordStateChanged,
    setError,
    setModalContent,
  });

  const { ids = {} } = getRecordingForItem(item);
  const isSetPage = action === 'set';
  const hasIptv = isSetPage ? owned.iptv && item.isRecordableOnPlatform('iptv') : Boolean(ids.iptv);
  const hasGo = isSetPage ? item.isRecordableOnPlatform('go') : Boolean(ids.go);
  const hasSelector = hasIptv && hasGo;

  const { title, description, footerDescription } = pageConfig[page](hasSelector);
  const platform = t(hasIptv ? 'COMMON.REC_PLATFORM_IPTV' : 'COMMON.REC_PLATFORM_OTT');
  const line = description && (hasSelector ? t(description) : `${t(description)} ${platform}`);

  const leave = () => onClose();
  return (
    <SafeArea
      role="dialog"
      aria-modal={isModal}
      aria-label={t(title)}
      style={[styles.dialog, style]}
    >
      {hasHeader ? <ModalHeader onPress={leave} /> : null}
      <ScrollView
        style={[styles.scroll, width !== undefined && { width }]}
        contentContainerStyle={[styles.content, isLandscape && styles.landscapeContent]}
      >
        <Text accessibilityRole="header" style={[globalStyles.title, styles.title]}>
          {t(title)}
        </Text>
        {hasHeader ? <Hr /> : null}
        {line ? <Text style={globalStyles.secondaryDescription}>{line}</Text> : null}
        {message ? <InfoBox message={message} /> : null}
        <RecordPageButtons
          key={page}
          page={page}
          isLandscape={isLandscape}
          displayExitCancel={
            page !== 'deleteRecordingSimple' && !(action === 'cancel' && isLandscape)
          }
          // On the other pages, no platform at all means both.
          isAcceptDisabled={isBusy || (!isSetPage && hasSelector && !chosen.iptv && !chosen.go)}
          onAccept={(isSeries) => accept(action, isSeries)}
          onCancel={leave}
        >
          {hasSelector ? (
            <RecordPlatformSelector
              chosen={chosen}
              isLandscape={isLandscape}
              onIptvPress={(isChosen) => choose('iptv', isChosen)}
              onGoPress={(isChosen) => choose('go', isChosen)}
            />
          ) : null}
        </RecordPageButtons>
        {footerDescription ? (
          <Text style={globalStyles.secondaryDescription}>{t(footerDescription)}</Text>
        ) : null}
      </ScrollView>
      {isBusy ? <ActivityIndicator isOverlay /> : null}
    </SafeArea>
  );
}
