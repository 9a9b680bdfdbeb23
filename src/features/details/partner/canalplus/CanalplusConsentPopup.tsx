/*
 * Draws the pop-up that asks for a partner's consents, with two ways on. Agreeing sends a yes to
 * each consent in the definition through useSaveCanalPlusConsents, whose state also feeds the
 * error message and the busy overlay; once saved, the pop-up closes and hands over to onAccept.
 * The other button saves nothing and leaves the next step to onCustomize. Phones get the portrait
 * logo with the badge next to or below it, other devices the landscape logo with the badge over
 * the panel's corner.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { ActivityIndicator, FormButtons, Hr, InfoBox } from '@/ui';
import { renderHTMLText } from '@/ui/htmlText';
import { type CanalPlusConsentsProps, useSaveCanalPlusConsents } from './canalPlusConsents';
import { CORNER_OVERLAP, DimmedPanel } from './DimmedPanel';

interface CanalplusConsentPopupProps extends CanalPlusConsentsProps {
  /** Opens the consents one by one. */
  onCustomize: () => void;
  close: () => void;
}

const isPhone = Device.isPhone;
/**
 * Moved out by CORNER_OVERLAP, 80 of these 190 points stand out past the top and right edges, and
 * 110 lie over the panel.
 */
const BADGE_SIZE = 190;

/** Lower phones have no room for the badge below the logo. */
const SMALL_HEIGHT = 720;

const styles = StyleSheet.create({
  content: { gap: Theme.BU, alignItems: 'center', padding: 24 },
  smallContent: { paddingVertical: 12 },
  logos: { gap: Theme.BU, alignItems: 'center' },
  logoRow: { flexDirection: 'row' },
  logo: { width: 160, height: 64 },
  phoneBadge: { width: 120, height: 120 },
  smallBadge: { width: 56, height: 56 },
  badge: {
    position: 'absolute',
    top: -CORNER_OVERLAP,
    right: -CORNER_OVERLAP,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
  },
  title: {
    fontFamily: Theme.regularFont,
    fontSize: 26,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
});

/** Asks for the partner's consents: all at once, or one by one. */
export function CanalplusConsentPopup({
  definition: { consentPopup, consents },
  onAccept,
  onCustomize,
  close,
}: CanalplusConsentPopupProps) {
  // Follows the window, so a turned phone switches layout: at 719 the logo and badge share a row,
  // at 720 they are stacked.
  const isSmall = useWindowDimensions().height < SMALL_HEIGHT;
  const { message, isBusy, save } = useSaveCanalPlusConsents();

  // The names come from the definition, so a consent added there is accepted here too. The
  // callback runs only after a successful save; after a failure the pop-up stays open.
  const acceptAll = () =>
    save({ consents: consents.map(({ name }) => ({ name, value: true })) }, () => {
      // Closes first: onAccept may put new content into the same modal, and a later close would
      // wipe it.
      close();
      onAccept();
    });
  return (
    <DimmedPanel
      label={t('PARTNER.CANALPLUS.CONSENTS.TITLE_MOBILES')}
      corner={
        isPhone ? null : (
          <Image
            source={consentPopup.badgeImageUrlLandscape}
            contentFit="contain"
            style={styles.badge}
          />
        )
      }
    >
      <View style={[styles.content, isPhone && isSmall && styles.smallContent]}>
        <View style={[styles.logos, isSmall && styles.logoRow]}>
          <Image
            source={
              isPhone ? consentPopup.logoImageUrlPortrait : consentPopup.logoImageUrlLandscape
            }
            contentFit="contain"
            style={styles.logo}
          />
          {isPhone ? (
            <Image
              source={consentPopup.badgeImageUrlPortrait}
              contentFit="contain"
              style={isSmall ? styles.smallBadge : styles.phoneBadge}
            />
          ) : null}
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          {t('PARTNER.CANALPLUS.CONSENTS.TITLE_MOBILES')}
        </Text>
        <Hr />
        {renderHTMLText({ html: t('PARTNER.CANALPLUS.CONSENTS.CONSENT1_DESCRIPTION_MOBILES') })}
        {message ? <InfoBox message={message} /> : null}
        <FormButtons
          buttons={[
            { title: t('PARTNER.CANALPLUS.CONSENTS.I_AGREE'), onPress: acceptAll },
            {
              title: t('PARTNER.CANALPLUS.CONSENTS.SETTINGS_BTN_MOBILES'),
              onPress: onCustomize,
              isSecondary: true,
            },
          ]}
        />
      </View>
      {isBusy ? <ActivityIndicator isOverlay /> : null}
    </DimmedPanel>
  );
}
