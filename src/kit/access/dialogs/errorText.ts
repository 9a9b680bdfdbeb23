import type { Translate } from '../../utilities/timeTexts';

/** Some texts name their code, so that a viewer can tell it to the support. */
export const getErrorText = (t: Translate, errorCode: string, part: 'title' | 'body'): string =>
  t(`error.${errorCode}.${part}`, { errorCode });
