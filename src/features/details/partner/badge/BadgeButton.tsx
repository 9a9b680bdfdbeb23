import { t } from '@/base/translations';
import type { Playouts } from '@/models/records/onDemand';
import { Button } from '@/ui';

export interface BadgeButtonProps {
  /** "VOYO" or "CANALPLUS". */
  platform: string;
  playouts?: Playouts;
  onPress: () => void;
}

/** Tells what is left of the viewer's package at a partner, and leads to more about it. */
export const BadgeButton = ({ platform, playouts, onPress }: BadgeButtonProps) => (
  <Button
    isSecondary
    iconName="info_circle_filled"
    title={t(
      platform === 'CANALPLUS'
        ? 'PARTNER.CANALPLUS.INFO_ABOUT_SERVICE_MOBILES'
        : (playouts?.packageDescriptionString ?? ''),
    )}
    onPress={onPress}
    testID="partner_badge"
  />
);
