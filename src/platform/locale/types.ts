export interface LocaleService {
  /** The viewer's first choice in the system settings, such as "sk-SK". */
  getPreferred(): string;
  /** The app speaks this language now, such as "sk": browsers read its texts out in it. */
  announce(language: string): void;
}
