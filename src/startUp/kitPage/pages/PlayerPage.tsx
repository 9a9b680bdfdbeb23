import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Device, hideBars, lockToLandscape, lockToPortrait, showBars } from '@/base/device';
import { getErrorText } from '@/kit/access/dialogs/errorText';
import { GenericModal } from '@/kit/access/dialogs/GenericModal';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { View } from '@/kit/primitives';
import { PlayerUIKit } from '@/player';
import { Player } from '../player/Player';
import { usePlayed } from '../player/usePlayed';
import { useLock } from '../state/useLock';

const UNKNOWN_FAILURE = 'F00';
/** Some texts have no title of their own. */
const UNTITLED_FAILURE = 'A00';

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'black' } });

/** A device gives the whole screen to what plays, and a phone is turned for it. */
function useWholeScreen() {
  useEffect(() => {
    hideBars();
    if (Device.isPhone) void lockToLandscape();
    return () => {
      showBars();
      if (Device.isPhone) void lockToPortrait();
    };
  }, []);
}

function Failure({ code }: { code: string }) {
  const { t, i18n } = useTranslation();
  const navigation = useKitNavigation();
  const titleCode = i18n.exists(`error.${code}.title`) ? code : UNTITLED_FAILURE;
  return (
    <GenericModal
      title={{ text: getErrorText(t, titleCode, 'title') }}
      description={{ text: getErrorText(t, code, 'body') }}
      primaryButton={{ title: t('common.backGo'), onPress: navigation.goBack }}
    />
  );
}

export function PlayerPage() {
  const asset = usePlayed();
  // A locked channel is one among others: its viewer may go on to the next.
  const { isOpen, blockingReason, unlock } = useLock(asset, { goBackAfterDismiss: false });
  const { source, sourceError } = PlayerUIKit.useSourceManager(asset, undefined, isOpen);
  useWholeScreen();
  const code = (sourceError as { code?: string } | null)?.code ?? UNKNOWN_FAILURE;
  return (
    <View style={styles.page}>
      {sourceError ? (
        <Failure code={code} />
      ) : (
        <Player asset={asset} source={source} blockingReason={blockingReason} onUnlock={unlock} />
      )}
    </View>
  );
}
