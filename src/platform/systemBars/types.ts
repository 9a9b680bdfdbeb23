/** Status bar and, on Android, the navigation bar. */
export interface SystemBars {
  /** Both bars on Android; nothing elsewhere. */
  hide(): void;
  show(): void;
  /** Colour behind the bars (Android) and the shade of their signs ("light" on dark pages). */
  paint(background: string, signs: 'light' | 'dark'): void;
}
