import { t } from '@/base/translations';
import { FormButtons, FormPage, FormText } from '@/shared/form';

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
