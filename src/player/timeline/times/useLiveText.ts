import { useTranslation } from 'react-i18next';
import { type LabelText, LIVE } from './labelTexts';

/** Puts the badge's text where a label asks for it. */
export function useLiveText(): (text: LabelText) => string {
  const { t } = useTranslation();
  return (text) => (text === LIVE ? t('asset.liveBadge').toUpperCase() : text);
}
