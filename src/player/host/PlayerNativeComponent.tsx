import { type VideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/kit/primitives/Image';
import type { ExpoSurface } from '../core/drivers/expo/expoSurface';
import type { PlayerNativeProps } from './types';
import { useViewCallbacks } from './useViewCallbacks';

// The type check for browsers knows another class under this name.
type ShownPlayer = ComponentProps<typeof VideoView>['player'];

interface Shown {
  player: VideoPlayer | null;
  viewKey: number;
}

/** Android's, of views: two pictures may lie over each other, but protected ones stay black. */
const MIXING_SURFACE = 'textureView';
const PROTECTED_SURFACE = 'surfaceView';

/** The native view that the engine draws into. */
export function PlayerNativeComponent(props: PlayerNativeProps<ExpoSurface>) {
  const { ref, nativeUI = false, source, style } = props;
  const [{ player, viewKey }, show] = useState<Shown>({ player: null, viewKey: 0 });
  const [shownUrl, setShownUrl] = useState<string>();
  useViewCallbacks(props);
  useImperativeHandle(ref, (): ExpoSurface => {
    return { show: (next) => show((now) => ({ player: next, viewKey: now.viewKey + 1 })) };
  }, []);
  const poster = source?.posters?.[0]?.url;

  return (
    <View style={style}>
      {player ? (
        // Android fails when its view is to let a player go, so each player gets a view of its own.
        <VideoView
          key={viewKey}
          player={player as ShownPlayer}
          surfaceType={source?.drm ? PROTECTED_SURFACE : MIXING_SURFACE}
          nativeControls={nativeUI}
          contentFit="contain"
          allowsPictureInPicture={false}
          allowsVideoFrameAnalysis={false}
          onFirstFrameRender={() => setShownUrl(source?.url)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {poster && source?.url !== shownUrl ? (
        <Image source={poster} resizeMode="contain" noFallback style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
}
