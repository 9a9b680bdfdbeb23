import { type CSSProperties, createElement, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { ShakaSurface } from '../core/drivers/shaka/shakaSurface';
import type { PlayerNativeProps } from './types';
import { useViewCallbacks } from './useViewCallbacks';

const VIDEO_STYLE: CSSProperties = {
  width: '100%',
  height: '100%',
  objectFit: 'contain',
  backgroundColor: 'black',
};

/** The video element that the engine draws into. */
export function PlayerNativeComponent(props: PlayerNativeProps<ShakaSurface>) {
  const { ref, nativeUI, source, style, engine } = props;
  const video = useRef<HTMLVideoElement>(null);
  useViewCallbacks(props);
  useImperativeHandle(ref, (): ShakaSurface => {
    if (!video.current) throw new Error('The video element is missing');
    return { video: video.current };
  }, []);

  return (
    <View style={style}>
      {createElement('video', {
        ref: video,
        'data-engine': engine,
        controls: nativeUI,
        playsInline: true,
        poster: source?.posters?.[0]?.url,
        style: VIDEO_STYLE,
      })}
    </View>
  );
}
