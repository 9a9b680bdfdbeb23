export interface LocaleService {
  /** The viewer's first choice in the system settings, such as "sk-SK". */
  getPreferred(): string;
}
