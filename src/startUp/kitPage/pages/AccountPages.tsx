/*
 * Gives the account and streaming settings pages of their own. Both pass a translated title and
 * one settings component to `PlainPage`, which adds the header and the scrolling column.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { PageHeader } from '../parts/PageHeader';
import { getPageStyles } from '../parts/pageStyles';
import { Account } from '../settings/Account';
import { Streaming } from '../settings/Streaming';

/**
 * The header stands outside the `ScrollView` and so stays in place. With 'handled', a press on a
 * button works while the keyboard is open, instead of only closing it.
 */
export function PlainPage({ title, children }: { title: string; children: ReactNode }) {
  const sheet = getPageStyles(useTheme().theme);
  return (
    <View style={sheet.page}>
      <PageHeader title={title} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={sheet.column}>
        {children}
      </ScrollView>
    </View>
  );
}

// Dialogs of the kit lead straight to these two parts of the settings.

export function AccountPage() {
  const { t } = useTranslation();
  return (
    <PlainPage title={t('account.title')}>
      <Account />
    </PlainPage>
  );
}

export function StreamingPage() {
  const { t } = useTranslation();
  return (
    <PlainPage title={t('settings.streaming.title')}>
      <Streaming />
    </PlainPage>
  );
}
