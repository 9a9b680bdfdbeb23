// A phone that isn't there: the release bundle runs in a script engine of its own. React Native, its
// renderer, the JavaScript of all packages and the app are the real ones; only what native code would
// give them is played.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { createExpo } from '../expo/modules.ts';
import { createNativeModules } from '../native/modules.ts';
import { isShown, type Point, press } from '../renderer/finger.ts';
import { isModal } from '../renderer/place.ts';
import { Renderer } from '../renderer/renderer.ts';
import { isText, readText, type ShadowNode } from '../renderer/shadowTree.ts';
import { Device } from './device.ts';
import type { DeviceModel } from './devices.ts';
import { createGlobals, type Timers } from './globals.ts';
import { Journal } from './journal.ts';
import { tellKeyboard } from './keyboard.ts';

type Wanted = string | RegExp;

const LOOK_EVERY = 25;
/** Only a machine that is busy with much else comes near it. */
const LIMIT = 60_000;

const wait = (duration: number) => new Promise<void>((resolve) => setTimeout(resolve, duration));

/** Without signs of icon fonts and what only keeps lines together. */
const plain = (text: string) =>
  text
    .replace(/[\p{Co}\p{Cf}]/gu, '')
    .replace(/\s+/g, ' ')
    .trim();

const isCalled = (node: ShadowNode, wanted: Wanted): boolean => {
  const { testID, nativeID, accessibilityLabel } = node.props;
  const names = [testID, nativeID, accessibilityLabel, isText(node) && plain(readText(node))];
  return names.some((name) =>
    wanted instanceof RegExp ? typeof name === 'string' && wanted.test(name) : name === wanted,
  );
};

interface PhoneOptions {
  bundle: string;
  demoPort: number;
  /** What the clock shows at the start. */
  now: number;
}

interface PressOptions {
  /** Where within the view, from 0 to 1. */
  share?: Point;
  /** Shows what goes by itself, on a busy machine before the finger is there. */
  bringBack?: () => Promise<void>;
}

interface ReactGlobals {
  RN$AppRegistry: { runApplication(name: string, parameters: object, mode: number): void };
  RN$stopSurface(rootTag: number): void;
}

export class Phone {
  readonly device: Device;
  readonly journal = new Journal();
  readonly notifications;
  private readonly players;
  private readonly renderer: Renderer;
  readonly context: vm.Context;
  readonly timers: Timers;
  private readonly emit: (name: string, event?: unknown) => void;

  constructor(model: DeviceModel, { bundle, demoPort, now }: PhoneOptions) {
    this.device = new Device(model, () => this.tellTurn());
    this.device.clockShift = now - Date.now();
    this.renderer = new Renderer(this.device, this.journal);
    this.context = vm.createContext({});
    const { globals, timers, emit } = createGlobals(this.context, this.device, this.journal);
    this.timers = timers;
    this.emit = emit;
    this.renderer.keyboardMoved = (isOpen) => tellKeyboard(this.device, emit, isOpen);
    const makeBytes = vm.runInContext(
      '(bytes) => new Uint8Array(new Uint8Array(bytes))',
      this.context,
    );
    const expo = createExpo(this.device, this.journal, makeBytes);
    this.notifications = expo.notifications;
    this.players = expo.players;
    const { device, journal } = this;
    Object.assign(this.context, globals, {
      __demoPort: demoPort,
      expo: expo.global,
      nativeFabricUIManager: this.renderer.ui,
      nativeModuleProxy: createNativeModules({ device, journal, emit }, this.renderer, this),
    });
    vm.runInContext(readFileSync(bundle, 'utf8'), this.context, { filename: 'bundle.js' });
  }

  private get react(): ReactGlobals {
    return this.context as unknown as ReactGlobals;
  }

  /** As ReactSurface does with the name that the generated projects hold. */
  run(rootTag: number): void {
    const parameters = { initialProps: {}, rootTag, fabric: true };
    this.react.RN$AppRegistry.runApplication('main', parameters, 1);
  }

  /** Android takes the activity away; the process stays. */
  endActivity(rootTag: number): void {
    this.react.RN$stopSurface(rootTag);
    this.renderer.tree.remove(rootTag);
  }

  get player() {
    return this.players.findLast((player) => !player.isReleased);
  }

  /** Whether a native view on the screen shows what an engine plays. */
  get isPictureShown(): boolean {
    const id = this.player?.__expo_shared_object_id__;
    return [...this.renderer.tree.nodes].some(
      (node) => /VideoView/.test(node.family.viewName) && node.props.player === id && isShown(node),
    );
  }

  find(wanted: Wanted): ShadowNode | undefined {
    // What lies on top is what a viewer means.
    return [...this.renderer.tree.nodes]
      .filter((node) => isCalled(node, wanted) && isShown(node))
      .at(-1);
  }

  count(wanted: Wanted): number {
    return [...this.renderer.tree.nodes].filter((node) => isCalled(node, wanted)).length;
  }

  /** Of an iPhone, which listens to the screens of the navigators only (RNSScreen.mm). */
  get hidesStatusBar(): boolean {
    return [...this.renderer.tree.nodes].some(
      ({ family, props }) => family.viewName === 'RNSScreen' && Boolean(props.statusBarHidden),
    );
  }

  get texts(): string[] {
    return [...this.renderer.tree.nodes]
      .filter((node) => isText(node) && isShown(node))
      .map((node) => plain(readText(node)))
      .filter(Boolean);
  }

  /** All that can be looked for, for whoever writes a walk. */
  get outline(): string[] {
    return [...this.renderer.tree.nodes].filter(isShown).flatMap((node) => {
      const { testID, accessibilityLabel } = node.props;
      if (testID) return `#${testID}`;
      if (accessibilityLabel) return `[${accessibilityLabel}]`;
      return isText(node) ? plain(readText(node)) || [] : [];
    });
  }

  async until<Found>(look: () => Found | undefined | false, what: unknown = look): Promise<Found> {
    const end = Date.now() + LIMIT;
    for (;;) {
      const found = look();
      if (found) return found;
      this.journal.check();
      if (Date.now() > end)
        throw new Error(`Still not there: ${what}\nShown: ${this.texts.slice(0, 80).join(' | ')}`);
      await wait(LOOK_EVERY);
    }
  }

  see(wanted: Wanted): Promise<ShadowNode> {
    return this.until(() => this.find(wanted), wanted);
  }

  async loseSight(wanted: Wanted): Promise<void> {
    await this.until(() => !this.find(wanted), `the end of ${wanted}`);
  }

  async press(wanted: Wanted, { share, bringBack }: PressOptions = {}): Promise<void> {
    if (!bringBack) await this.see(wanted);
    const look = async () => {
      await bringBack?.();
      return this.find(wanted);
    };
    await press(this.renderer, look, share);
  }

  async type(wanted: Wanted, text: string): Promise<void> {
    const field = await this.see(wanted);
    this.renderer.focus(field);
    this.renderer.send(field, 'topChange', { text, eventCount: 1 });
    await wait(LOOK_EVERY);
  }

  get isKeyboardOpen(): boolean {
    return this.renderer.focused !== undefined;
  }

  /** With the keyboard's own key. */
  closeKeyboard(): void {
    const { focused, tree } = this.renderer;
    const field = focused === undefined ? undefined : tree.find(focused);
    if (field) this.renderer.blur(field);
  }

  /** An open modal takes the key before the app hears of it (ReactModalHostView.kt). */
  pressBack(): void {
    const modal = [...this.renderer.tree.nodes].filter((node) => isModal(node) && isShown(node));
    const last = modal.at(-1);
    if (last) this.renderer.send(last, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }

  turn(isSideways: boolean): void {
    this.device.turn(isSideways);
  }

  private tellTurn(): void {
    this.emit('didUpdateDimensions', this.device.dimensions);
    for (const node of this.renderer.tree.nodes) {
      if (node.family.viewName !== 'RNCSafeAreaProvider') continue;
      this.renderer.send(node, 'topInsetsChange', this.device.safeArea);
    }
    this.renderer.invalidate();
  }

  connect(connection: Device['connection']): void {
    this.device.connection = connection;
    this.emit('netInfo.networkStatusDidChange', this.device.network);
  }

  /** VideoManager pauses what isn't to go on by itself. */
  leave(): void {
    this.device.appState = 'background';
    for (const player of this.players) if (!player.isReleased) player.enterBackground();
    this.emit('appStateDidChange', { app_state: 'background' });
  }

  comeBack(): void {
    this.device.appState = 'active';
    this.emit('appStateDidChange', { app_state: 'active' });
  }

  /** Timers stand still meanwhile, the clock doesn't. */
  sleep(duration: number): void {
    this.leave();
    this.device.clockShift += duration;
    this.comeBack();
  }

  end(): void {
    this.timers.stopAll();
    for (const player of this.players) player.release();
  }
}
