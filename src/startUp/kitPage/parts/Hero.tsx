import { useTranslation } from 'react-i18next';
import { Dimensions, StyleSheet } from 'react-native';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { VEBO_DEFAULT_SCREENS as SCREEN } from '@/kit/constants/screens';
import type { Asset } from '@/kit/guards/asset';
import { Image, Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { withAlpha } from '@/kit/utilities/colors';
import { LinearGradient } from '@/platform/gradient';
import { usePlay } from '../state/usePlay';
import { MainButton, SideButton } from './buttons';
import { describeAsset } from './describeAsset';
import { getInset, getPageStyles, isNarrow } from './pageStyles';

const LARGEST = 620;
const PART_OF_WINDOW = 0.62;
/** How far up the texts over the picture reach, and with them the darker part of its shade. */
const SHADE = 190;

/** The first row of tiles looks out below it. */
export const getHeroHeight = (): number =>
  Math.min(LARGEST, Math.round(Dimensions.get('window').height * PART_OF_WINDOW));

const styles = StyleSheet.create({
  texts: { position: 'absolute', bottom: 12, gap: 12, maxWidth: 640 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 4 },
});

/** A picture whose lower edge goes over into the page. Never a poster: those carry a title themselves. */
export function TitlePicture({ asset, height }: { asset: Asset; height: number }) {
  const { color } = readTheme(useTheme().theme);
  const ground = color.background1;
  const middle = Math.min(0.7, Math.max(0.2, 1 - SHADE / height));
  return (
    <View style={{ height }}>
      <Image
        source={asset.background ?? asset.still ?? undefined}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[withAlpha(ground, 0), withAlpha(ground, 0.7), ground]}
        locations={[0.3 * middle, middle, 1]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

export function Hero({ asset }: { asset: Asset }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { icons } = readTheme(theme);
  const navigation = useKitNavigation();
  const { play, isBusy } = usePlay();
  const inset = getInset();
  return (
    <View>
      <TitlePicture asset={asset} height={getHeroHeight()} />
      <View style={[styles.texts, { left: inset, right: inset }]}>
        <Text style={sheet.title} numberOfLines={2} accessibilityRole="header">
          {asset.title}
        </Text>
        <Text style={sheet.fact}>{describeAsset(asset, t)}</Text>
        <Text style={sheet.body} numberOfLines={isNarrow() ? 2 : 3}>
          {asset.shortDescription}
        </Text>
        <View style={styles.buttons}>
          <MainButton
            icon={icons.packshot.play}
            title={t('asset.playback.playButton')}
            disabled={isBusy}
            onPress={() => void play(asset)}
          />
          <SideButton
            title={t('asset.info.openButton')}
            onPress={() => navigation.navigate(SCREEN.DETAILS, asset)}
          />
        </View>
      </View>
    </View>
  );
}
