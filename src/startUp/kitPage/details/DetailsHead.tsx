/*
 * Draws the upper part of a details page: the picture, the texts pulled up over its lower edge,
 * the buttons and a description that can be unfolded. Which buttons and which line of time appear
 * follows from the kind of asset. The page also takes `getTitlePlace` from here to know when its
 * title has scrolled away.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { KitExpandableText } from '@/kit/controls/expandableText/KitExpandableText';
import type { Asset } from '@/kit/guards/asset';
import { isLive, isMovie } from '@/kit/guards/assetKinds';
import { Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { MainButton, SideButton } from '../parts/buttons';
import { describeAsset } from '../parts/describeAsset';
import { getHeroHeight, TitlePicture } from '../parts/Hero';
import { getPageStyles } from '../parts/pageStyles';
import { usePlay } from '../state/usePlay';
import { getPlayText, getTimeText } from './availability';

/**
 * Serves both the negative margin and `getTitlePlace`, which have to agree: under a picture 500
 * high the texts begin at 380.
 */
const OVERLAP = 120;
const LINES = 2;

/** Where on the page its title begins. */
export const getTitlePlace = (): number => getHeroHeight() - OVERLAP;

const styles = StyleSheet.create({
  texts: { marginTop: -OVERLAP, gap: 12 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginVertical: 4 },
});

/**
 * Each button stands on its own condition. A live programme gets both watching and restarting; an
 * announced movie has no play button but may still offer its trailer. The trailer is played from a
 * copy marked `isTrailer`, which leaves the asset itself unchanged.
 */
function PlayButtons({ asset }: { asset: Asset }) {
  const { t } = useTranslation();
  const { icons } = readTheme(useTheme().theme);
  // One `usePlay` for all the buttons, so that a start under way disables the others as well.
  const { play, isBusy } = usePlay();
  const text = getPlayText(asset);
  // Only a real `true` on a movie counts; a missing field gives no button.
  const hasTrailer = isMovie(asset) && (asset as { hasTrailer?: boolean }).hasTrailer === true;
  return (
    <View style={styles.buttons}>
      {text ? (
        <MainButton
          icon={icons.packshot.play}
          title={t(`asset.playback.${text}`)}
          disabled={isBusy}
          onPress={() => void play(asset)}
        />
      ) : null}
      {isLive(asset) ? (
        <SideButton
          icon={icons.details.startOver}
          title={t('player.restart')}
          disabled={isBusy}
          onPress={() => void play(asset, true)}
        />
      ) : null}
      {hasTrailer ? (
        <SideButton
          title={t('asset.tab.trailer')}
          disabled={isBusy}
          onPress={() => void play({ ...asset, isTrailer: true })}
        />
      ) : null}
    </View>
  );
}

/** Picture, title, what can be done and what it is about. */
export function DetailsHead({ asset }: { asset: Asset }) {
  const { t } = useTranslation();
  const sheet = getPageStyles(useTheme().theme);
  // A broadcast gets its start and end, an announced movie its first day. Other assets have no
  // such line.
  const time = getTimeText(asset);
  return (
    <View>
      <TitlePicture asset={asset} height={getHeroHeight()} />
      <View style={[sheet.column, styles.texts]}>
        <Text style={sheet.title} accessibilityRole="header">
          {asset.title}
        </Text>
        <Text style={sheet.fact}>{describeAsset(asset, t)}</Text>
        {time ? <Text style={sheet.name}>{time}</Text> : null}
        <PlayButtons asset={asset} />
        {asset.description ? (
          <View>
            <KitExpandableText numberOfLines={LINES} style={sheet.body}>
              {asset.description}
            </KitExpandableText>
          </View>
        ) : null}
      </View>
    </View>
  );
}
