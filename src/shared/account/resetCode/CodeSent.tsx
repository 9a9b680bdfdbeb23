/*
 * Confirms that something was sent, in a positive message, and leaves through `onOk` on the only
 * button.
 */
import { t } from '@/base/translations';
import { FormButtons } from '@/ui';
import { FormPage } from '../../form/FormPage';

export const CodeSent = ({ title, onOk }: { title: string; onOk: () => void }) => (
  <FormPage title={title} message={t('COMMON.SENT_SUCCESSFULLY')} isPositive>
    <FormButtons buttons={[{ title: t('COMMON.OK'), onPress: () => onOk() }]} />
  </FormPage>
);
