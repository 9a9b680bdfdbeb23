/*
 * Shows a list of consents with a checkbox each and reports the viewer's choices to onConfirm. The
 * form keeps only the names ticked; sending, busy state and error message belong to the caller,
 * which passes them back in as props. Confirming is possible once each mandatory consent is
 * ticked, while cancelling stays open throughout. On phones the buttons sit in a fixed footer with
 * a fade above it, elsewhere they scroll with the content.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import type { ConsentChoices } from '@/models/records/account';
import { LinearGradient } from '@/platform/gradient';
import { ActivityIndicator, FormButtons, Hr, InfoBox, SafeArea, useIsLow } from '@/ui';
import { ConsentRow } from './ConsentRow';

/**
 * The least a definition must have to be shown here. The name identifies the consent, both as
 * React key and in the choices, so it must be unique within the list.
 */
interface Consent {
  name: string;
  mandatory: boolean;
  consentText: string;
}

interface ConsentFormProps<Definition extends Consent> {
  header: ReactNode;
  consents: readonly Definition[];
  /** Draws the text of a consent with its links. */
  renderText: (consentText: string) => ReactNode;
  /** Below the consents. */
  children?: ReactNode;
  confirmLabel: string;
  cancelLabel: string;
  onConfirm: (choices: ConsentChoices) => void;
  onCancel: () => void;
  /** Why the choices could not be sent. */
  message: string;
  isBusy: boolean;
}

const isPhone = Device.isPhone;
const FADE_HEIGHT = 80;
const LOW_FADE_HEIGHT = 24;

const styles = StyleSheet.create({
  // As high as its content where that has to do, and never higher than its place.
  page: { flexGrow: 1, flexShrink: 1 },
  content: { padding: Theme.primaryMargin, gap: Theme.BU },
  centred: { flexGrow: 1, justifyContent: 'center' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: '100%' },
  footer: {
    paddingHorizontal: Theme.primaryMargin,
    paddingBottom: Theme.BU,
    gap: Theme.BU,
    backgroundColor: 'black',
  },
  fullWidth: { width: '100%', marginTop: 0 },
});

/** Consents to choose one by one. Nothing is chosen before the viewer does it. */
export function ConsentForm<Definition extends Consent>({
  header,
  consents,
  renderText,
  children,
  confirmLabel,
  cancelLabel,
  onConfirm,
  onCancel,
  message,
  isBusy,
}: ConsentFormProps<Definition>) {
  const isLow = useIsLow();
  // Also the bottom padding of the list on phones, so the last row can be scrolled clear of the
  // fade, which lies over the content.
  const fadeHeight = isLow ? LOW_FADE_HEIGHT : FADE_HEIGHT;
  const [selected, setSelected] = useState<readonly string[]>([]);
  // With a mandatory A and an optional B, ticking B alone gives false and A alone true. Without
  // mandatory consents, or with an empty list, it is true from the start.
  const canConfirm = consents.every(({ name, mandatory }) => !mandatory || selected.includes(name));

  // Works from the latest names, so quick presses in a row don't undo each other.
  const toggle = (name: string) =>
    setSelected((names) =>
      names.includes(name) ? names.filter((other) => other !== name) : [...names, name],
    );
  // Refusals are sent too, in the order of the definition: with only B ticked of two optional
  // consents A and B, A goes out as false and B as true.
  const confirm = () =>
    onConfirm({ consents: consents.map(({ name }) => ({ name, value: selected.includes(name) })) });

  const answers = (
    <>
      {message ? <InfoBox message={message} /> : null}
      <FormButtons
        buttons={[
          {
            title: confirmLabel,
            onPress: confirm,
            isSecondary: !canConfirm,
            isDisabled: !canConfirm,
            testID: 'consents_confirm',
          },
          { title: cancelLabel, onPress: onCancel, isSecondary: true, testID: 'consents_cancel' },
        ]}
        style={isPhone && styles.fullWidth}
      />
    </>
  );
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          isPhone ? { paddingBottom: fadeHeight } : styles.centred,
        ]}
      >
        {header}
        <Hr />
        {consents.map(({ name, consentText }, index) => (
          <Fragment key={name}>
            {index > 0 ? <Hr /> : null}
            <ConsentRow
              isSelected={selected.includes(name)}
              onPress={() => toggle(name)}
              label={consentText}
            >
              {renderText(consentText)}
            </ConsentRow>
          </Fragment>
        ))}
        {children}
        {isPhone ? null : answers}
      </ScrollView>
      {isPhone ? (
        <SafeArea style={styles.footer}>
          <LinearGradient
            colors={['transparent', 'black']}
            pointerEvents="none"
            style={[styles.fade, { height: fadeHeight }]}
          />
          {answers}
        </SafeArea>
      ) : null}
      {isBusy ? (
        // The way out stays open.
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <ActivityIndicator isOverlay />
        </View>
      ) : null}
    </View>
  );
}
