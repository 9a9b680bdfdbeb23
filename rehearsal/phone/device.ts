import type { DeviceModel, Insets } from './devices.ts';

/** Values of `Orientation` and `OrientationLock` in expo-screen-orientation. */
const ORIENTATION = { upright: 1, left: 3 };
const LOCK = { none: 0, upright: 3, sideways: 5 };

const turnInsets = ({ top, right, bottom, left }: Insets): Insets => ({
  top: right,
  right: bottom,
  bottom: left,
  left: top,
});

/** The device as its owner holds it, and what its system tells of it. */
export class Device {
  readonly model: DeviceModel;
  connection: 'wifi' | 'cellular' | 'none' = 'wifi';
  appState: 'active' | 'background' = 'active';
  /** By the back key, which nobody in the app has taken. */
  hasLeftApp = false;
  language = 'en-GB';
  /** The address that started the app, if one did. */
  link: string | null = null;
  lock = LOCK.none;
  /** Of the device's clock against that of this machine. */
  clockShift = 0;
  private isTurned = false;
  private readonly onTurned: () => void;

  constructor(model: DeviceModel, onTurned: () => void) {
    this.model = model;
    this.onTurned = onTurned;
  }

  get now(): number {
    return Date.now() + this.clockShift;
  }

  get isSideways(): boolean {
    return this.model.width > this.model.height !== this.isTurned;
  }

  get size() {
    const { width, height } = this.model;
    return this.isTurned ? { width: height, height: width } : { width, height };
  }

  get insets(): Insets {
    return this.isTurned ? turnInsets(this.model.insets) : this.model.insets;
  }

  get orientation(): number {
    return this.isSideways ? ORIENTATION.left : ORIENTATION.upright;
  }

  get systemVersion(): string {
    return this.model.system === 'ios' ? '26.1' : '15';
  }

  /** A lock that the app has set holds against the owner's hand. */
  turn(isSideways: boolean): void {
    if (isSideways === this.isSideways || this.lock === LOCK.upright) return;
    if (this.lock === LOCK.sideways && !isSideways) return;
    this.isTurned = !this.isTurned;
    this.onTurned();
  }

  setLock(lock: number): void {
    this.lock = LOCK.none;
    if (lock === LOCK.upright) this.turn(false);
    if (lock === LOCK.sideways) this.turn(true);
    this.lock = lock;
  }

  /** Apps draw to the edge, so window and screen are equal (DisplayMetricsHolder.kt). */
  get dimensions() {
    const { scale } = this.model;
    const points = { ...this.size, scale, fontScale: 1 };
    const { width, height } = this.size;
    const pixels = {
      ...points,
      width: width * scale,
      height: height * scale,
      densityDpi: 160 * scale,
    };
    return this.model.system === 'ios'
      ? { window: points, screen: points }
      : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
  }

  /** SafeAreaUtils.kt, RNCSafeAreaProvider.m */
  get safeArea() {
    return { insets: this.insets, frame: { x: 0, y: 0, ...this.size } };
  }

  /** ConnectivityReceiver.java, RNCNetInfo.mm */
  get network() {
    const isConnected = this.connection !== 'none';
    return {
      type: this.connection,
      isConnected,
      isInternetReachable: isConnected,
      details: isConnected ? { isConnectionExpensive: this.connection === 'cellular' } : null,
    };
  }
}
