import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProgramModel } from '@/models/items';
import { bannerStyles, PromoBanner, type PromoSource, usePromos } from './PromoBanner';

const GAP = 20;
/** Of what the large banner and those below it share. */
const TOP_SHARE = 0.625;

const styles = StyleSheet.create({
  banners: { flex: 1, gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  half: { flex: 1 },
});

interface LiveBannersProps {
  live: PromoSource;
  /** Of all banners together. */
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** A large banner and two smaller ones, for the first channels. */
export function LiveBanners({ live, height, style }: LiveBannersProps) {
  const [first, ...others] = usePromos(live, 3);
  const top = { height: Math.round((height - GAP) * TOP_SHARE) };
  const second = { height: height - GAP - top.height };
  const draw = (program: ProgramModel | undefined, testID: string, size: { height: number }) => {
    if (program) return <PromoBanner program={program} testID={testID} style={size} />;
    return live.isLoading || live.isUpdating ? <View style={[bannerStyles.toCome, size]} /> : null;
  };
  return (
    <View style={[styles.banners, style]}>
      {draw(first, 'watchTV_top_promo', top)}
      <View style={styles.row}>
        <View style={styles.half}>{draw(others[0], 'watchTV_second_promo', second)}</View>
        <View style={styles.half}>{draw(others[1], 'watchTV_third_promo', second)}</View>
      </View>
    </View>
  );
}
