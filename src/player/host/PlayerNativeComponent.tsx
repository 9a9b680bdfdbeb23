import { type VideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/kit/primitives/Image';
import type { ExpoSurface } from '../core/drivers/expo/expoSurface';
import type { PlayerNativeProps } from './types';
import { useViewCallbacks } from './useViewCallbacks';

// The type check for browsers knows another class under this name.
type ShownPlayer = ComponentProps<typeof VideoView>['player'];

/** The native view that the engine draws into. */
export function PlayerNativeComponent(props: PlayerNativeProps<ExpoSurface>) {
  const { ref, nativeUI = false, source, style } = props;
  const [player, setPlayer] = useState<VideoPlayer | null>(null);
  const [shownUrl, setShownUrl] = useState<string>();
  useViewCallbacks(props);
  useImperativeHandle(ref, (): ExpoSurface => ({ show: setPlayer }), []);
  const poster = source?.posters?.[0]?.url;

  return (
    <View style={style}>
      <VideoView
        player={player as ShownPlayer}
        nativeControls={nativeUI}
        contentFit="contain"
        allowsPictureInPicture={false}
        onFirstFrameRender={() => setShownUrl(source?.url)}
        style={StyleSheet.absoluteFill}
      />
      {poster && source?.url !== shownUrl ? (
        <Image source={poster} resizeMode="contain" noFallback style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
}
