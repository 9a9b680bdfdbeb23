/** What an analytics product has to offer to be told about the viewer. */
export interface AnalyticsProvider {
  setUserId(id: string): void;
  setUserLanguage(language: string): void;
}

export interface Analytics extends AnalyticsProvider {
  /** An edition that measures its use connects its product here. Nothing leaves the device before. */
  connect(provider: AnalyticsProvider): void;
}
