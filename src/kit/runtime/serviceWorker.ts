// The app works without a service worker; the framework's entry points are kept for callers of the kit.
export function registerServiceWorker(): void {}

export function unregister(): void {}
