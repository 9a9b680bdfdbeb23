import PackageMaskedView from '@react-native-masked-view/masked-view';
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LinearGradient } from '../gradient';
import type { FadedEdgesProps } from './types';

/** The package's own types are those of an older React Native. */
const MaskedView = PackageMaskedView as unknown as ComponentType<
  ViewProps & { maskElement: ReactElement }
>;

const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', height: '100%' },
  mask: { flex: 1 },
  opaque: { flex: 1, backgroundColor: 'black' },
});

/** Lets its content fade out towards the upper and the lower edge. */
export function FadedEdges({ size, colors, hasStartFade, hasEndFade, children }: FadedEdgesProps) {
  const [inner, edge] = colors;
  return (
    <MaskedView
      style={styles.box}
      maskElement={
        <View style={styles.mask}>
          {hasStartFade ? <LinearGradient colors={[edge, inner]} style={{ height: size }} /> : null}
          <View style={styles.opaque} />
          {hasEndFade ? <LinearGradient colors={[inner, edge]} style={{ height: size }} /> : null}
        </View>
      }
    >
      {children}
    </MaskedView>
  );
}
