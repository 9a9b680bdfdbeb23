/*
 * Offers the choice to change the credentials now or later; it keeps no state and saves nothing,
 * and the two callbacks given by the page flow decide what follows.
 */
import { t } from '@/base/translations';
import { FormPage, FormText } from '@/shared/form';
import { FormButtons } from '@/ui';

interface ChangeCredentialsProps {
  onChange: () => void;
  onCancel: () => void;
}

export const ChangeCredentials = ({ onChange, onCancel }: ChangeCredentialsProps) => (
  <FormPage title={t('CHANGE_CREDENTIALS.TITLE')}>
    <FormText>{t('CHANGE_CREDENTIALS.DESCRIPTION')}</FormText>
    <FormButtons
      buttons={[
        { title: t('CHANGE_CREDENTIALS.CHANGE_NOW'), onPress: onChange },
        { title: t('CHANGE_CREDENTIALS.CHANGE_LATER'), onPress: onCancel, isSecondary: true },
      ]}
    />
  </FormPage>
);
