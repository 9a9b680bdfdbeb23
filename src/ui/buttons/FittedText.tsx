import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';

/** How much a text may shrink before it is cut. */
const SMALLEST_SCALE = 0.65;

const styles = StyleSheet.create({ wide: { width: '100%' } });

/**
 * Browsers can't shrink a text to its box, so it is measured at its full size and set smaller. On
 * several lines the longest word counts, which would be broken otherwise.
 */
function shrinkToWidth(line: HTMLElement) {
  line.style.overflowWrap = 'normal';
  line.style.fontSize = '';
  const scale = line.clientWidth / line.scrollWidth;
  if (scale < 1) {
    const fullSize = Number.parseFloat(getComputedStyle(line).fontSize);
    line.style.fontSize = `${Math.floor(fullSize * Math.max(scale, SMALLEST_SCALE) * 10) / 10}px`;
  }
}

/** A text that shrinks to fit the width of its parent before it is cut or a word breaks. */
export function FittedText({ style, numberOfLines = 1, ...rest }: TextProps) {
  const line = useRef<ComponentRef<typeof Text>>(null);

  function fit() {
    if (isWebBased && line.current) {
      shrinkToWidth(line.current as unknown as HTMLElement);
    }
  }
  // After each drawing: neither a new text nor a new style need change the size of the line.
  useLayoutEffect(fit);

  return (
    <Text
      {...rest}
      ref={line}
      onLayout={isWebBased ? fit : undefined}
      numberOfLines={numberOfLines}
      adjustsFontSizeToFit
      minimumFontScale={SMALLEST_SCALE}
      style={[styles.wide, style]}
    />
  );
}
