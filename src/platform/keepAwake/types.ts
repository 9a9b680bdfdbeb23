export interface KeepAwake {
  activate(): void;
  deactivate(): void;
}
