/*
 * Draws the dialog for blocked content: a title, a text and either the given children or its own
 * buttons. Whether `onAction` is present decides the number of buttons, the title of the lower one
 * and the space above it. Nothing closes or navigates here; presses only reach the callbacks of
 * the caller. The subtitle is first brought into the shape of a `BlockItem`, from which both the
 * text and the title of the action button are read.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextStyle, ViewStyle } from 'react-native';
import { SubactionButton } from '../../../controls/subactionButton/SubactionButton';
import type { BlockItem } from '../../../guards/blockItem';
import { Text } from '../../../primitives/Text';
import { View } from '../../../primitives/View';
import { isPlatformWeb } from '../../../runtime/flags';
import { createThemedStyles } from '../../../theme/createThemedStyles';
import { getFont } from '../../../theme/getFont';
import { useTheme } from '../../../theme/ThemeContext';

/**
 * The tests look these up as literal strings, so a changed value has to be changed there too.
 * `BUTTON_CANCEL` marks the lower button even when its title is "Close".
 */
export const DIALOG_MODAL_TEST_IDS = {
  MODAL_WINDOW: 'blocked_modal_window',
  TITLE: 'blocked_modal_title',
  SUBTITLE: 'blocked_modal_subtitle',
  BUTTON_CANCEL: 'blocked_modal_button_cancel',
  BUTTON_CONFIRM: 'blocked_modal_button_confirm',
} as const;

/**
 * Space between the subtitle and whichever button comes first: the action button, or the close
 * button when it stands alone.
 */
const SPACE_BELOW_TEXT = 48;

interface BlockedModalSheet {
  container: ViewStyle;
  title: TextStyle;
  subtitle: TextStyle;
  /**
   * Takes its width from its content, which gives `alignSelf: 'flex-end'` of the close button on
   * the web an edge to align with: the right side of the widest button, not of the window.
   */
  buttons: ViewStyle;
  actionButton: ViewStyle;
  actionButtonText: TextStyle;
  closeButton: ViewStyle;
  /**
   * Comes after `closeButton` in the style array, where the later entry wins: the top margin
   * becomes 48 instead of 24.
   */
  closeButtonAlone: ViewStyle;
}

export const getBlockedModalStyles = createThemedStyles<BlockedModalSheet>(({ color }, theme) => ({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    ...getFont(theme, 'h1'),
    marginBottom: 16,
    marginHorizontal: 10,
    color: color.textPrimary,
    textAlign: 'center',
  },
  subtitle: {
    ...getFont(theme, 'body1'),
    marginHorizontal: 14,
    color: color.textPrimary,
    opacity: 0.6,
    textAlign: 'center',
  },
  // As wide as the widest button.
  buttons: { alignItems: 'center', alignSelf: 'center' },
  actionButton: {
    width: 'auto',
    height: 'auto',
    marginTop: SPACE_BELOW_TEXT,
    paddingHorizontal: 20,
    paddingVertical: 15,
    backgroundColor: color.buttonPrimary,
  },
  actionButtonText: { color: color.textButtonPrimary },
  closeButton: {
    width: 108,
    height: 52,
    marginTop: 24,
    ...(isPlatformWeb && { alignSelf: 'flex-end' }),
  },
  closeButtonAlone: { marginTop: SPACE_BELOW_TEXT },
}));

export interface BlockedModalProps {
  title: string;
  /** What the entitlement service says of the block, or a text. */
  subtitle: string | BlockItem;
  /** Without it the viewer can only close the dialog. */
  onAction?: () => void;
  /**
   * Called by the lower button in both of its forms, "Cancel" beside an action and "Close" without
   * one.
   */
  onClose: () => void;
  /** In place of the buttons. */
  children?: ReactNode;
}

export function BlockedModal({ title, subtitle, onAction, onClose, children }: BlockedModalProps) {
  const { t } = useTranslation();
  const sheet = getBlockedModalStyles(useTheme().theme);
  // A plain text becomes an item with a message only. It has no `resolvement`, so the action
  // button falls back to the sign-in title, while an item with `resolvement.action` "Order Sport"
  // shows those words.
  const block: BlockItem = typeof subtitle === 'string' ? { message: subtitle } : subtitle;
  // Used only when `children` is null or undefined. A child of `false` counts as given and leaves
  // the dialog without buttons, and so without a way to close it from its content.
  const buttons = (
    <View style={sheet.buttons}>
      {onAction ? (
        <SubactionButton
          title={block.resolvement?.action ?? t('auth.signIn.title')}
          onPress={onAction}
          additionalContainerStyles={sheet.actionButton}
          additionalTextStyles={sheet.actionButtonText}
          testID={DIALOG_MODAL_TEST_IDS.BUTTON_CONFIRM}
        />
      ) : null}
      <SubactionButton
        title={t(onAction ? 'common.cancel' : 'common.close')}
        onPress={onClose}
        additionalContainerStyles={[sheet.closeButton, !onAction && sheet.closeButtonAlone]}
        testID={DIALOG_MODAL_TEST_IDS.BUTTON_CANCEL}
      />
    </View>
  );
  return (
    <View style={sheet.container}>
      <View testID={DIALOG_MODAL_TEST_IDS.MODAL_WINDOW}>
        <Text style={sheet.title} testID={DIALOG_MODAL_TEST_IDS.TITLE} accessibilityRole="header">
          {title}
        </Text>
        <Text style={sheet.subtitle} testID={DIALOG_MODAL_TEST_IDS.SUBTITLE}>
          {block.message}
        </Text>
        {children ?? buttons}
      </View>
    </View>
  );
}
