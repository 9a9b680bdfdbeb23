import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { FormButtons, Hr, Icon, ModalHeader } from '@/ui';
import { useIsLow } from './useIsLow';

interface NoticeSceneProps {
  title: string;
  /** Above the title. */
  logo?: string;
  /** Before the title. */
  icon?: string;
  close?: () => void;
  buttons: Parameters<typeof FormButtons>[0]['buttons'];
  /** Side by side on tablets and in browsers. */
  hasButtonRow?: boolean;
  children?: ReactNode;
}

const MAX_TEXT_WIDTH = 640;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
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
  headline: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 30, height: 30 },
  title: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 26,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
  rule: { alignSelf: 'center', width: '100%', maxWidth: MAX_TEXT_WIDTH },
});

export const noticeTextStyles = StyleSheet.create({
  text: {
    maxWidth: MAX_TEXT_WIDTH,
    fontFamily: Theme.regularFont,
    fontSize: 18,
    lineHeight: 25,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
  },
});

/** A full-screen notice of a partner or about the account. */
export function NoticeScene({
  title,
  logo,
  icon,
  close,
  buttons,
  hasButtonRow = false,
  children,
}: NoticeSceneProps) {
  const isLow = useIsLow();
  return (
    <View role="dialog" aria-modal aria-label={title} style={styles.page}>
      {close ? <ModalHeader onPress={close} /> : null}
      <ScrollView contentContainerStyle={[styles.content, isLow && styles.lowContent]}>
        {logo && !isLow ? <Icon name={logo} style={styles.logo} /> : null}
        <View style={styles.headline}>
          {logo && isLow ? <Icon name={logo} style={styles.lowLogo} /> : null}
          {icon ? <Icon name={icon} style={styles.icon} /> : null}
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        </View>
        <Hr style={styles.rule} />
        {children}
        <FormButtons buttons={buttons} isWide={isLow || (hasButtonRow && Device.isTabletOrWeb)} />
      </ScrollView>
    </View>
  );
}
