import type { StandIns } from '../face/standIns';
import { PARTNER_APP_SCHEMES } from '../links/allowedSchemes';
import { button, level, line, section } from './elements';
import { PANEL_STYLE } from './style';

const ROOM_BESIDE_DEVICE = 300;

const PARTNER_APPS = [
  { name: 'VOYO installed', schemes: PARTNER_APP_SCHEMES },
  // As the demo's middleware names it.
  { name: 'Canal+ installed', schemes: ['canalplus'] },
];

/** Shows and steers what a browser can't: volume, notifications, turning, network and more. */
export function mountPanel(device: StandIns) {
  const host = document.createElement('div');
  const root = host.attachShadow({ mode: 'open' });
  const style = document.createElement('style');
  style.textContent = PANEL_STYLE;
  const toggle = button('⚙', () => {
    isOpen = !isOpen;
    draw();
  });
  toggle.className = 'toggle';
  toggle.ariaLabel = 'Device panel';
  const body = document.createElement('div');
  root.append(style, toggle, body);
  document.documentElement.append(host);

  let isOpen = false;

  function place() {
    const deviceWidth = window.visualViewport?.width ?? window.innerWidth;
    const isBeside = window.innerWidth - deviceWidth >= ROOM_BESIDE_DEVICE;
    host.className = isBeside ? 'beside' : 'above';
    host.style.setProperty('--device-width', `${deviceWidth}px`);
  }

  function draw() {
    place();
    body.className = isOpen ? 'body' : '';
    body.replaceChildren(...(isOpen ? sections(device, draw) : []));
  }

  for (const part of [device.volume, device.brightness, device.network, device.appState]) {
    part.subscribe(draw);
  }
  device.notifications.subscribe(draw);
  device.systemBars.subscribe(draw);
  device.links.subscribe(draw);
  device.orientation.addOrientationListener(draw);
  device.orientation.addLockListener(draw);
  window.addEventListener('resize', place);
  draw();
}

function sections(device: StandIns, draw: () => void): HTMLElement[] {
  const { appState, backKey, brightness, keepAwake, network, orientation, volume } = device;
  const bars = device.systemBars.getLatest();
  const connection = network.getLatest().type;
  const isUpright = orientation.getShown().startsWith('PORTRAIT');

  return [
    section(
      'Device',
      line(`${orientation.getShown()}, ${orientation.getLock() ?? 'no'} lock`),
      button('Turn', () => {
        orientation.turn(isUpright ? 'LANDSCAPE-LEFT' : 'PORTRAIT');
        draw();
      }),
      button('Back', () => backKey.press()),
      button(appState.getCurrent() === 'active' ? 'To background' : 'To foreground', () =>
        appState.set(appState.getCurrent() === 'active' ? 'background' : 'active'),
      ),
      line(`Bars ${bars.isStatusBarHidden ? 'hidden' : 'shown'}`),
      line(`Screen ${keepAwake.isActive ? 'stays on' : 'may switch off'}`),
    ),
    section(
      'Network',
      ...(['wifi', 'cellular', 'none'] as const).map((kind) =>
        button(kind, () => network.setConnection(kind), kind === connection),
      ),
    ),
    section('Volume', level(volume.getShownLevel(), volume.setLevel)),
    section('Brightness', level(brightness.getShownLevel(), brightness.setAppLevel)),
    notificationSection(device),
    section(
      'Installed apps',
      ...PARTNER_APPS.map(({ name, schemes }) => {
        const isInstalled = schemes.every((scheme) => device.links.installed.has(scheme));
        return button(name, () => device.links.setInstalled(schemes, !isInstalled), isInstalled);
      }),
    ),
    section('Opened links', ...device.links.opened.slice(-3).map(line)),
  ];
}

function notificationSection({ appState, notifications }: StandIns): HTMLElement {
  const { scheduled, delivered } = notifications.state;
  return section(
    'Notifications',
    ...scheduled.flatMap(({ id, title, date }) => [
      line(`${new Date(date).toLocaleString()}: ${title}`),
      button('Due now', () => notifications.fire(id)),
    ]),
    ...delivered.flatMap(({ id, title, message }) => [
      line(`${title}: ${message}`),
      button('Tap', () => {
        appState.set('active');
        notifications.tap(id);
      }),
      button('Tap with the app closed', () => {
        notifications.tapToLaunch(id);
        location.reload();
      }),
    ]),
  );
}
