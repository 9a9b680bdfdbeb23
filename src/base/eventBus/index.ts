export * from './action';
export * from './eventBus';
