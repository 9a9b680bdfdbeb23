import { WizardModel } from '@/models/cms/wizardModel';
import type { WizardAnswer } from '@/models/records/notices';
import { MiddlewareFetcher } from './middlewareFetcher';

export class WizardFetch extends MiddlewareFetcher {
  /** Wizards take the locale ("cs"), not the language code of the other endpoints ("CZ"). */
  async fetchWizard(id: string): Promise<WizardModel> {
    const { locale } = this.session;
    const answer = await this.get<WizardAnswer>(`/wizards/${encodeURIComponent(id)}`, {
      language: locale,
    });
    return new WizardModel(answer, locale);
  }
}
