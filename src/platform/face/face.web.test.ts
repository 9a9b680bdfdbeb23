/** The browser's services, loaded as a page would load them under an address. */
function open(address: string) {
  // The services read the address and the storage while they load. Emptying the module registry
  // makes each call a new page load, with nothing left in memory from the one before.
  jest.resetModules();
  // Has to precede the `require` calls, which already look at the address.
  window.history.replaceState(null, '', address);
  return {
    ...(require('../backKey') as typeof import('../backKey')),
    ...(require('../deviceInfo') as typeof import('../deviceInfo')),
    ...(require('../network') as typeof import('../network')),
    ...(require('../protectedStore') as typeof import('../protectedStore')),
    ...(require('../window') as typeof import('../window')),
    ...(require('@/base/device') as typeof import('@/base/device')),
  };
}

const browserFetch = jest.fn(async () => ({ json: async () => ({}) }));

// The played device and the panel's setting outlive a page in the session's storage, ids in the
// local one. A played device also wraps `window.fetch`, so the plain mock is put back.
beforeEach(() => {
  sessionStorage.clear();
  localStorage.clear();
  window.fetch = browserFetch as unknown as typeof fetch;
});

test('the web layout is a browser and keeps its id', async () => {
  const page = open('/');
  expect(window.__platform).toBeUndefined();
  expect(page.Device).toMatchObject({ isWeb: true, isTabletOrWeb: true, platformString: 'web' });
  await page.initializeState();
  expect(page.Device).toMatchObject({ isPhone: false, isTablet: false, orientation: 'LANDSCAPE' });
  expect(await page.getOrientation()).toBe('LANDSCAPE');
  expect(await page.getNetInfo()).toEqual({ isInternetReachable: true });
  expect(page.getTolvaDeviceType()).toMatch(/^OTT_(MAC|WIN|LINUX)$/);
  expect(page.protectedStore.isAvailable).toBe(false);
  expect(browserFetch).not.toHaveBeenCalled();

  const id = page.getDeviceId();
  // The browser's `appName`, the time in milliseconds and a random fraction, joined by dots.
  expect(id).toMatch(/^Netscape\.\d+\.0\.\d+$/);
  // The second page can know the id only from the cookie.
  expect(open('/').getDeviceId()).toBe(id);
});

test('a played phone behaves as one', async () => {
  // `panel=off` is remembered for the session, so the reload below doesn't import the panel
  // either.
  const page = open('/?device=phone&os=ios&panel=off');
  await page.initializeState();
  expect(page.Device).toMatchObject({ isWeb: false, isIos: true, platformString: 'phone' });
  expect(page.getTolvaDeviceType()).toBe('OTT_IPHONE');

  const device = window.__platform;
  if (!device) throw new Error('No device is played');
  expect(device.orientation.getLock()).toBe('portrait');

  const pressed: string[] = [];
  page.backKey.setDefault(() => pressed.push('default'));
  const remove = page.backKey.addHandler(() => {
    pressed.push('screen');
    return true;
  });
  // The played device takes its back key from Escape's `keyup` on the window.
  const press = () => window.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  press();
  remove();
  press();
  // The handler returned true, so the default stayed out of the first press; once removed, it
  // leaves the second to it.
  expect(pressed).toEqual(['screen', 'default']);

  device.network.setConnection('none');
  // Refused by the wrapper around `fetch`, before the mock is asked.
  await expect(fetch('/any')).rejects.toThrow('Network request failed');
  device.network.setConnection('cellular');
  await expect(fetch('/any')).resolves.toBeDefined();

  await page.protectedStore.write('secret');
  // This address names no device: the tab remembers the phone, and the records under its prefix
  // are found again.
  const afterReload = open('/inside/the/app');
  expect(afterReload.Device.isWeb).toBe(false);
  expect(await afterReload.protectedStore.read()).toBe('secret');
  expect(afterReload.getDeviceId()).toBe(page.getDeviceId());
});

test('a played television has a remote control and is a browser in all else', async () => {
  // jsdom does no layout, so what the search for the next focus may ask of it is answered here:
  // every element counts as visible.
  document.elementFromPoint = () => null;
  HTMLElement.prototype.checkVisibility = () => true;
  HTMLElement.prototype.scrollIntoView = () => {};
  const page = open('/?kit&tv');
  const flags = require('@/kit/runtime/flags') as typeof import('@/kit/runtime/flags');
  expect(flags).toMatchObject({ isFactorTv: true, isFactorMobile: false, isPlatformWeb: false });
  expect(page.Device.isWeb).toBe(true);

  // The disabled button comes first, so reaching "On" shows that it is passed over.
  document.body.innerHTML = '<button disabled>Off</button><button>On</button>';
  // Bubbling takes the event from the body up to listeners on the document and the window; without
  // `cancelable`, the `preventDefault` below would do nothing.
  const press = (type: string, key: string) =>
    document.body.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true, cancelable: true }));
  press('keydown', 'ArrowDown');
  expect(document.activeElement?.textContent).toBe('On');
  const goBack = jest.fn();
  page.backKey.setDefault(goBack);
  press('keyup', 'Escape');
  expect(goBack).toHaveBeenCalledTimes(1);

  // Stands for a part of the page that uses up Escape itself: the `keyup` after it must not go
  // back as well, so the count stays at 1.
  document.addEventListener('keydown', (event) => event.preventDefault(), { once: true });
  press('keydown', 'Escape');
  press('keyup', 'Escape');
  expect(goBack).toHaveBeenCalledTimes(1);
});
