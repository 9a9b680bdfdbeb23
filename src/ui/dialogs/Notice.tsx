/*
 * Draws a frame that fills its parent: a safe area with an optional closing cross, then a
 * scrolling column of picture, icon, title, rule, paragraphs, the caller's children and the
 * buttons. The props and the window's shape, read through `useIsLow`, decide the layout on every
 * render. The cross stands outside the scroll view, so it stays in reach however far a long
 * message scrolls. Nothing here hides the frame: the handlers in `close` and `buttons` have to do
 * that.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { FormButtons } from '../buttons/FormButtons';
import { Icon } from '../icon/Icon';
import { SafeArea } from '../safeArea/SafeArea';
import { Hr } from '../widgets/Hr';
import { ModalHeader, type ModalHeaderProps } from './ModalHeader';
import { useIsLow } from './useIsLow';

export interface NoticeProps {
  title?: string;
  /** A list gives one paragraph for each text. */
  message?: string | readonly string[];
  /** Small, above the title or before it. */
  icon?: string;
  iconSize?: number;
  /**
   * Puts icon and title in one row; a low window does so even where this is false.
   */
  isIconBeside?: boolean;
  /** Large, above the title. */
  logo?: string;
  /**
   * Without a handler the cross is not drawn at all.
   */
  close?: (() => void) | null;
  closeStyle?: ModalHeaderProps['style'];
  buttons?: ComponentProps<typeof FormButtons>['buttons'];
  /** Side by side; without it wherever there is room. */
  hasButtonRow?: boolean;
  /** A page of its own rather than a dialog over one. */
  isPage?: boolean;
  /**
   * Counts for each paragraph by itself, not for the whole message.
   */
  maxLines?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Between the message and the buttons. */
  children?: ReactNode;
}

/** Longer lines are hard to read. */
export const NOTICE_WIDTH = 640;
const ICON_SIZE = 20;
/**
 * The web has no limit unless a caller sets one; elsewhere a paragraph is cut after 50 lines.
 */
const MAX_LINES = Device.isWeb ? undefined : 50;

const styles = StyleSheet.create({
  notice: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  scroll: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Theme.BU,
    paddingHorizontal: Theme.primaryMargin,
    paddingVertical: 24,
  },
  lowContent: { gap: 8, paddingTop: 0, paddingBottom: 12 },
  logo: { width: 115, height: 115 },
  lowLogo: { width: 40, height: 40 },
  headline: { alignItems: 'center', gap: 12, maxWidth: '100%' },
  row: { flexDirection: 'row' },
  title: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 25,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
  rule: { alignSelf: 'center', width: '100%', maxWidth: NOTICE_WIDTH },
  message: { maxWidth: NOTICE_WIDTH, gap: 14 },
});

/**
 * Brings a single text, a list or nothing into one shape. Empty texts go before the numbering, so
 * ['One.', '', 'Two.'] gets the indices 0 and 1 without a gap. The index serves as the key because
 * two paragraphs may have the same text.
 */
const listParagraphs = (message: NoticeProps['message'] = []) =>
  (typeof message === 'string' ? [message] : message)
    .filter(Boolean)
    .map((text, index) => ({ text, index }));

/** The frame of whatever covers a whole page to tell or to ask something. */
export function Notice({
  title,
  message,
  icon,
  iconSize = ICON_SIZE,
  isIconBeside = false,
  logo,
  close,
  closeStyle,
  buttons,
  hasButtonRow,
  isPage = false,
  maxLines = MAX_LINES,
  style,
  titleStyle,
  textStyle = globalStyles.secondaryDescription,
  children,
}: NoticeProps) {
  // In a low window the logo leaves its own line, where it is 115 high, for the title's row at 40,
  // and the spacing shrinks; that leaves more of the height to the message and the buttons.
  const isLow = useIsLow();
  const paragraphs = listParagraphs(message);
  // A page gets no dialog role and is not announced as modal. For a dialog the title is also the
  // name that screen readers speak.
  const dialog = isPage
    ? {}
    : ({ role: 'dialog', 'aria-modal': true, 'aria-label': title } as const);
  return (
    <SafeArea {...dialog} style={[styles.notice, style]}>
      {close ? <ModalHeader onPress={close} style={closeStyle} /> : null}
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, isLow && styles.lowContent]}
      >
        {logo && !isLow ? <Icon name={logo} style={styles.logo} /> : null}
        <View style={[styles.headline, (isIconBeside || isLow) && styles.row]}>
          {logo && isLow ? <Icon name={logo} style={styles.lowLogo} /> : null}
          {icon ? <Icon name={icon} style={{ width: iconSize, height: iconSize }} /> : null}
          {title ? (
            <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
              {title}
            </Text>
          ) : null}
        </View>
        <Hr style={styles.rule} />
        {paragraphs.length > 0 ? (
          <View style={styles.message}>
            {paragraphs.map(({ text, index }) => (
              <Text key={index} numberOfLines={maxLines} style={textStyle}>
                {text}
              </Text>
            ))}
          </View>
        ) : null}
        {children}
        {buttons ? <FormButtons buttons={buttons} isWide={hasButtonRow} /> : null}
      </ScrollView>
    </SafeArea>
  );
}
