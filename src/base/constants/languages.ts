/** Languages of the app's texts, by the codes that the middleware uses. */
export const TOLVA_SUPPORTED_LANGUAGES: readonly string[] = ['en', 'sk', 'cz'];
export const DEFAULT_LANGUAGE = 'en';
