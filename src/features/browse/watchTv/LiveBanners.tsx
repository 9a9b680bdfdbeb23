import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProgramModel } from '@/models/items';
import { bannerStyles, PromoBanner, type PromoSource, usePromos } from './PromoBanner';

const GAP = 20;
const TOP_HEIGHT = 300;
const SECOND_HEIGHT = 180;

const styles = StyleSheet.create({
  banners: { flex: 1, gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  half: { flex: 1 },
  top: { height: TOP_HEIGHT },
  second: { height: SECOND_HEIGHT },
});

interface LiveBannersProps {
  live: PromoSource;
  style?: StyleProp<ViewStyle>;
}

/** A large banner and two smaller ones, for the first channels. */
export function LiveBanners({ live, style }: LiveBannersProps) {
  const [top, second, third] = usePromos(live, 3);
  const draw = (program: ProgramModel | undefined, testID: string, size: { height: number }) => {
    if (program) return <PromoBanner program={program} testID={testID} style={size} />;
    return live.isLoading || live.isUpdating ? <View style={[bannerStyles.toCome, size]} /> : null;
  };
  return (
    <View style={[styles.banners, style]}>
      {draw(top, 'watchTV_top_promo', styles.top)}
      <View style={styles.row}>
        <View style={styles.half}>{draw(second, 'watchTV_second_promo', styles.second)}</View>
        <View style={styles.half}>{draw(third, 'watchTV_third_promo', styles.second)}</View>
      </View>
    </View>
  );
}
