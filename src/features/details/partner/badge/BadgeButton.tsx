import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import { Theme } from '@/base/theme';
import { useMinute } from '@/base/time/minuteClock';
import { t } from '@/base/translations';
import type { Playouts } from '@/models/records/onDemand';
import { ActivityIndicator, ButtonWithChildren, Icon } from '@/ui';
import { BadgeRing } from './BadgeRing';
import { getBadgeRing, getTrialDaysLeft } from './badgeParameters';

interface BadgeButtonProps {
  /** "VOYO" or "CANALPLUS". */
  platform: string;
  playouts?: Playouts;
  /** A press is being answered. */
  isBusy?: boolean;
  onPress: () => void;
}

const ICON_SIZE = 24;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 12,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  text: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: Theme.fontSizes.button,
    color: Theme.primaryTextColor,
  },
  strong: { fontFamily: Theme.boldFont },
});

/** The partner's logo, and what is left of the viewer's package there. */
export function BadgeButton({ platform, playouts, isBusy = false, onPress }: BadgeButtonProps) {
  const daysLeft = useMinute(() => getTrialDaysLeft(playouts?.renewalDate, Date.now()));
  const isCounted = platform === 'VOYO';
  const ring = isCounted && playouts?.consent ? getBadgeRing(playouts, daysLeft) : undefined;
  const title = t(
    platform === 'CANALPLUS'
      ? 'PARTNER.CANALPLUS.INFO_ABOUT_SERVICE_MOBILES'
      : (playouts?.packageDescriptionString ?? platform),
  );
  return (
    <ButtonWithChildren
      isSecondary
      onPress={onPress}
      accessibilityLabel={title}
      testID="partner_badge"
      style={styles.button}
    >
      {playouts?.logoUrl ? (
        <Image source={playouts.logoUrl} contentFit="contain" style={styles.icon} />
      ) : (
        <Icon name="info_circle_filled" style={styles.icon} />
      )}
      <Text numberOfLines={1} style={[styles.text, isCounted && styles.strong]}>
        {title}
      </Text>
      {isBusy ? <ActivityIndicator size="small" /> : ring && <BadgeRing {...ring} />}
    </ButtonWithChildren>
  );
}
