// These two can't be loaded without their native half. Tests that steer a device import
// `testing.ts`, which puts fakes in the place of all services.
jest.mock('./notifications', () => {
  const { createFakeNotifications } = jest.requireActual('./notifications/fake');
  return { notifications: createFakeNotifications(() => true) };
});
jest.mock('./volume', () => {
  const { createFakeVolume } = jest.requireActual('./volume/fake');
  return { volume: createFakeVolume() };
});

export {};
