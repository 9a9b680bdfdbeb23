import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { isWebBased } from '@/kit/runtime/buildValues';
import { GridNotice } from './GridNotice';
import { createGridMemory } from './gridMemory';
import { Timeline } from './timeline/Timeline';
import type { EpgGridProps } from './types';
import { UprightGuide } from './upright/UprightGuide';

const styles = StyleSheet.create({ grid: { flex: 1 } });

/**
 * In browsers a page that another one covers has no size, so that a layout that begins there can't
 * take its place: the turn waits until the page is back.
 */
function useTurn(isUpright: boolean): boolean {
  const navigation = use(NavigationContext);
  const [shown, setShown] = useState(isUpright);
  useLayoutEffect(() => {
    if (navigation?.isFocused() !== false) setShown(isUpright);
    return navigation?.addListener('focus', () => setShown(isUpright));
  }, [navigation, isUpright]);
  return isWebBased ? shown : isUpright;
}

/**
 * The guide of a day: a timeline, or on a phone held upright a list for each hour or channel. Both
 * begin where the viewer left the other.
 */
export function EpgGrid(props: EpgGridProps) {
  const { width, height } = useWindowDimensions();
  const [memory] = useState(createGridMemory);
  const isUpright = useTurn(Device.isPhone && height > width);
  const theme = Device.isPhone ? props.landscapeTheme : props.tabletTheme;
  return (
    <View style={styles.grid} testID="guide_grid">
      {isUpright ? (
        <UprightGuide grid={props} memory={memory} />
      ) : (
        <Timeline {...props} theme={theme} memory={memory} />
      )}
      <GridNotice {...props} />
    </View>
  );
}
