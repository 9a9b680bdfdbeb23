import { t } from '@/base/translations';
import { isWebLink } from '@/platform/links/allowedSchemes';
import { ConfirmationModal } from '@/ui';

interface SubscriptionUpgradeDialogProps {
  packageName: string;
  isFreemium: boolean;
  /** Without an address there is nothing to order from here. */
  orderingServiceUrl?: unknown;
  close: () => void;
  handleDeepLink: (url: string) => void;
}

/** The operator tells its two packages apart by their names only. */
const FIRST_PACKAGE = ' M';

/** What the package offers that the film belongs to, and the way to order it. */
export function SubscriptionUpgradeDialog({
  packageName,
  isFreemium,
  orderingServiceUrl,
  close,
  handleDeepLink,
}: SubscriptionUpgradeDialogProps) {
  const number = packageName.includes(FIRST_PACKAGE) ? 1 : 2;
  const benefit = isFreemium ? '___PACKAGE.BENEFIT' : '';
  const description = t(`VOD.PACKAGE${number}_DESCRIPTION_TXT${benefit}`);
  const url = typeof orderingServiceUrl === 'string' ? orderingServiceUrl.trim() : '';
  const canOrder = isWebLink(url);
  return (
    <ConfirmationModal
      logo={isFreemium ? 'tavelo_kino_logo' : 'tavelo_cinema_logo'}
      header={isFreemium ? packageName : `${t('VOD.UPGRADE_TO_TITLE')} ${packageName}`}
      message={isFreemium ? description : [description, t('VOD.ORDER_INFO_TXT')]}
      confirmLabel={canOrder ? t('BUY_PAID_PACKAGE.BTN___PACKAGE.BENEFIT') : undefined}
      onConfirm={() => handleDeepLink(url)}
      onClose={close}
    />
  );
}
