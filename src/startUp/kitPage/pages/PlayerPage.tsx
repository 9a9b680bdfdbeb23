import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Device, lockToLandscape, lockToPortrait } from '@/base/device';
import { SECOND } from '@/base/time/units';
import { getErrorText } from '@/kit/access/dialogs/errorText';
import { GenericModal } from '@/kit/access/dialogs/GenericModal';
import { useKitNavigation, usePlatformRoute } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';
import { View } from '@/kit/primitives';
import { ADS_MANAGERS } from '@/player/ads/adsManagers';
import { NativePlayer } from '@/player/core';
import { useSourceManager } from '@/player/data/useSourceManager';
import { PlatformPlayerUI } from '@/player/host/PlatformPlayerUI';
import { PlayerUIContainer } from '@/player/overlayState/PlayerUIContainer';
import { Controls } from '../player/Controls';
import { useUnlocked } from '../state/useUnlocked';

const engine = new NativePlayer('kit', { adsManagers: ADS_MANAGERS });

const UNKNOWN_FAILURE = 'F00';
/** Some texts have no title of their own. */
const UNTITLED_FAILURE = 'A00';

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'black' } });

interface Params {
  asset?: Asset;
  isStartOver?: boolean;
}

/** Tiles in browsers hand the asset over by itself. */
function readParams(params: Asset | Params): Asset {
  const { asset, isStartOver } = params as Params;
  if (!asset) return params as Asset;
  return isStartOver ? { ...asset, isStartOver } : asset;
}

/** Phones are turned for as long as something plays. */
function useLandscape() {
  useEffect(() => {
    if (!Device.isPhone) return;
    void lockToLandscape();
    return () => void lockToPortrait();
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
  // By the record of the route, which stays the same: the stream is asked for once for each.
  const params = usePlatformRoute()?.params as Asset | Params;
  const asset = readParams(params);
  const navigation = useKitNavigation();
  const isOpen = useUnlocked(asset);
  const { source, sourceError } = useSourceManager(asset, undefined, isOpen);
  useLandscape();
  const code = (sourceError as { code?: string } | null)?.code ?? UNKNOWN_FAILURE;
  return (
    <View style={styles.page}>
      {sourceError ? (
        <Failure code={code} />
      ) : (
        <PlatformPlayerUI
          engine={engine}
          canWatch={isOpen}
          source={source ?? null}
          startPosition={(asset.continueWatchingOffset ?? 0) * SECOND}
          onEnd={navigation.goBack}
        >
          {(player) => (
            <PlayerUIContainer>
              <Controls player={player} asset={asset} />
            </PlayerUIContainer>
          )}
        </PlatformPlayerUI>
      )}
    </View>
  );
}
