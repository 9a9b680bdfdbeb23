import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { renderHTMLText } from '@/ui/htmlText';
import { ConsentForm } from '../consents/ConsentForm';
import { type CanalPlusConsentsProps, useSaveCanalPlusConsents } from './canalPlusConsents';

interface CanalplusConsentDialogProps extends CanalPlusConsentsProps {
  close: () => void;
}

const isPhone = Device.isPhone;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  window: { flex: 1, alignSelf: 'center', width: isPhone ? '100%' : '70%' },
  // Browsers show it above the film.
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: {
    width: '60%',
    minWidth: 480,
    maxWidth: '92%',
    maxHeight: '92%',
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: Theme.primaryBackgroundColor,
  },
  title: { fontFamily: Theme.regularFont, fontSize: 26, color: Theme.primaryTextColor },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 18,
    lineHeight: 25,
    color: Theme.secondaryTextColor,
  },
  centred: { textAlign: 'center' },
});

const CONSENT_TEXT = { textAlign: 'left' } as const;

/** The partner's consents one by one. */
export function CanalplusConsentDialog({
  definition: { consentDetail, consents },
  onAccept,
  close,
}: CanalplusConsentDialogProps) {
  const { message, isBusy, save } = useSaveCanalPlusConsents();
  return (
    <View
      {...(Device.isWeb && {
        role: 'dialog',
        'aria-modal': true,
        'aria-label': consentDetail.title,
      })}
      style={Device.isWeb ? styles.backdrop : styles.page}
    >
      <View style={Device.isWeb ? styles.panel : styles.window}>
        <ConsentForm
          header={
            <>
              <Text accessibilityRole="header" style={[styles.title, !isPhone && styles.centred]}>
                {consentDetail.title}
              </Text>
              <Text style={[styles.text, !isPhone && styles.centred]}>
                {consentDetail.titleDescription}
              </Text>
            </>
          }
          consents={consents}
          renderText={(html) => renderHTMLText({ html }, CONSENT_TEXT)}
          confirmLabel={t(
            isPhone
              ? 'PARTNER.CANALPLUS.CONTINUE_BTN'
              : 'PARTNER.CANALPLUS.CONSENTS.I_AGREE_MOBILES',
          )}
          cancelLabel={t('PARTNER.CANALPLUS.CANCEL_BTN')}
          onConfirm={(choices) =>
            save(choices, () => {
              close();
              onAccept();
            })
          }
          onCancel={close}
          message={message}
          isBusy={isBusy}
        />
      </View>
    </View>
  );
}
