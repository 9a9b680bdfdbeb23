import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BLOCKING_REASON_MESSAGES, BLOCKING_REASON_TYPES } from '@/kit/constants/modelEnums';
import { ActionButton } from '@/kit/controls/actionButton/ActionButton';
import type { FontVariantName } from '@/kit/theme/kitTheme';
import { Icon, IconName } from '../../icons/Icon';
import { CenterMessage } from './CenterMessage';

export type BlockingReason =
  (typeof BLOCKING_REASON_TYPES)[keyof typeof BLOCKING_REASON_TYPES] | '' | null;

const { GEO_TYPE, AGE, ADULT, SUBSCRIPTION_TYPE } = BLOCKING_REASON_TYPES;

/** What the way past a block is called; other blocks have none. */
const UNLOCK_TEXTS = new Map<BlockingReason | undefined, string>([
  [AGE, 'player.unlock'],
  [ADULT, 'player.unlock'],
  [SUBSCRIPTION_TYPE, 'player.purchaseNeededButton'],
]);
const MESSAGES = new Map<string | null | undefined, string>(
  Object.entries(BLOCKING_REASON_MESSAGES),
);

const sheet = StyleSheet.create({
  unlock: { width: 'auto', paddingHorizontal: 26 },
  geoblock: { width: 72, height: 72, backgroundColor: '#000' },
});

interface BlockingMessageIconProps {
  blockingReason?: BlockingReason;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const BlockingMessageIcon = ({ blockingReason, color, style }: BlockingMessageIconProps) =>
  blockingReason === GEO_TYPE ? (
    <Icon name={IconName.geoblock} color={color} style={[sheet.geoblock, style]} />
  ) : null;

interface UnlockButtonProps {
  blockingReason?: BlockingReason;
  iconColor?: string;
  onUnlockAction?: () => void;
  styles?: { button?: StyleProp<ViewStyle>; icon?: StyleProp<ViewStyle> };
}

/** Stands in place of the play button while playback is blocked. */
export function UnlockButton({
  blockingReason,
  iconColor = 'white',
  onUnlockAction,
  styles,
}: UnlockButtonProps) {
  const { t } = useTranslation();
  const text = UNLOCK_TEXTS.get(blockingReason);
  if (!text) {
    return (
      <BlockingMessageIcon blockingReason={blockingReason} color={iconColor} style={styles?.icon} />
    );
  }
  return (
    <ActionButton
      title={t(text)}
      onPress={onUnlockAction}
      additionalContainerStyles={[sheet.unlock, styles?.button]}
    />
  );
}

interface BlockingMessageProps {
  blockingReason?: BlockingReason;
  /** For reasons without a text of their own. */
  blockingMessage?: string;
  fontName?: FontVariantName;
}

export function BlockingMessage({
  blockingReason,
  blockingMessage = '',
  fontName,
}: BlockingMessageProps) {
  const { t } = useTranslation();
  const code = MESSAGES.get(blockingReason);
  return (
    <CenterMessage
      text={code ? t(`error.${code}.body`) : blockingMessage}
      fontName={fontName}
      accessibilityRole="alert"
    />
  );
}

UnlockButton.displayName = 'UnlockButton';
BlockingMessageIcon.displayName = 'BlockingMessageIcon';
BlockingMessage.displayName = 'BlockingMessage';
