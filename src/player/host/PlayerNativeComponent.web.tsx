/*
 * Offers the engine a surface made of two elements: the video and a box for its subtitles. The box
 * lies in a layer that covers the picture and ignores the pointer, so the video's own controls
 * stay usable beneath it.
 */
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

/** The size of subtitles follows that of the picture. */
const PICTURE_STYLE: CSSProperties = {
  position: 'absolute',
  inset: 0,
  containerType: 'size',
  pointerEvents: 'none',
};
/**
 * 5cqh is 5% of the height of the layer around it: 54px in a picture 1080px high, while one of
 * 200px would give 10px and gets 14px instead.
 */
const TEXT_STYLE: CSSProperties = {
  position: 'absolute',
  inset: 0,
  // The engine's own element fills it.
  display: 'grid',
  color: 'white',
  fontFamily: 'sans-serif',
  fontSize: 'max(5cqh, 14px)',
  lineHeight: 1.3,
};

/** The video element that the engine draws into, with the subtitles over it. */
export function PlayerNativeComponent(props: PlayerNativeProps<ShakaSurface>) {
  const { ref, nativeUI, source, style, engine } = props;
  const video = useRef<HTMLVideoElement>(null);
  const text = useRef<HTMLDivElement>(null);
  useViewCallbacks(props);
  // React has set the refs of both elements by the time this runs. The empty dependency list keeps
  // one surface object for the whole mount.
  useImperativeHandle(ref, (): ShakaSurface => {
    if (!video.current || !text.current) throw new Error('The video element is missing');
    return { video: video.current, text: text.current };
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
      <div style={PICTURE_STYLE}>
        <div ref={text} style={TEXT_STYLE} />
      </div>
    </View>
  );
}
