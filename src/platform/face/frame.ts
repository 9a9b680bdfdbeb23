import type { createFakeOrientation } from '../orientation/fake';
import { frameSize } from './frameSize';

/**
 * Gives the app the corner of a large browser window that is as big as the device, and tells it
 * that this is the whole window. The corner at the top left keeps touch positions true.
 */
export function frameDevice(
  device: 'phone' | 'tablet',
  orientation: ReturnType<typeof createFakeOrientation>,
) {
  const browserViewport = window.visualViewport;
  if (!browserViewport) return;

  const getSize = () =>
    frameSize(device, orientation.getShown().startsWith('LANDSCAPE'), {
      width: window.innerWidth,
      height: window.innerHeight,
    });

  const deviceViewport = Object.defineProperties(new EventTarget(), {
    width: { get: () => getSize().width },
    height: { get: () => getSize().height },
    scale: { value: 1 },
  });
  Object.defineProperty(window, 'visualViewport', {
    configurable: true,
    value: deviceViewport,
  });

  const page = document.documentElement;
  function fitFrame() {
    const { width, height } = getSize();
    page.style.width = `${width}px`;
    page.style.height = `${height}px`;
    deviceViewport.dispatchEvent(new Event('resize'));
  }
  page.style.background = '#2b2d31';
  // Makes the frame the place that overlays with a fixed position are laid out in.
  page.style.transform = 'translate(0)';
  document.body.style.clipPath = 'inset(0)';
  fitFrame();
  browserViewport.addEventListener('resize', fitFrame);
  // Whoever came first listens to the browser's own viewport, so a turn is told through it.
  orientation.addOrientationListener(() => browserViewport.dispatchEvent(new Event('resize')));
}
