export interface DeviceInfo {
  /** Reads what the platform gives only with a delay. Everything below is ready afterwards. */
  load(): Promise<void>;
  readonly os: 'android' | 'ios' | 'web';
  /** API level of Android; 0 elsewhere. */
  readonly apiLevel: number;
  readonly brand: string;
  /** Board code, such as "panther"; the device-type list goes by it. */
  readonly boardCode: string;
  readonly systemVersion: string;
  readonly appVersion: string;
  readonly appBuildNumber: string;
  getUniqueId(): string;
  getName(): Promise<string>;
}
