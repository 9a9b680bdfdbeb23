/** Keeps one secret text where other apps and backups can't read it. */
export interface ProtectedStore {
  /** False in browsers, which have no such place. */
  readonly isAvailable: boolean;
  read(): Promise<string | null>;
  write(secret: string): Promise<void>;
  remove(): Promise<void>;
}
