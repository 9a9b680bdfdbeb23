import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Background, Button, PullToRefresh } from '@/ui';
import { bannerStyles, PromoBanner, usePromos } from './PromoBanner';
import { TvGuidePreview } from './TvGuidePreview';
import { useLivePrograms } from './useLivePrograms';

const styles = StyleSheet.create({
  head: { gap: 16, padding: Theme.primaryMargin },
  // On a phone that lies on its side.
  guideButton: { maxWidth: 480 },
  promoToCome: { height: 202 },
});

/** A banner, the way to the guide, and below them every channel. */
export function WatchTVPhone() {
  const navigation = useNavigation();
  const live = useLivePrograms();
  const [promo] = usePromos(live, 1);
  return (
    <Background>
      <TvGuidePreview
        live={live}
        refreshControl={<PullToRefresh refreshing={live.isRefreshing} onRefresh={live.refresh} />}
      >
        <View style={styles.head}>
          <View testID="main_carousel">
            {promo ? <PromoBanner program={promo} testID="watchTV_top_promo" /> : null}
            {!promo && (live.isLoading || live.isUpdating) ? (
              <View style={[styles.promoToCome, bannerStyles.toCome]} />
            ) : null}
          </View>
          <Button
            title={t('TV.GUIDE')}
            iconName="tv_guide"
            testID="EPG_button"
            onPress={() => navigation.navigate('TvGuide')}
            style={{ button: styles.guideButton }}
          />
        </View>
      </TvGuidePreview>
    </Background>
  );
}
