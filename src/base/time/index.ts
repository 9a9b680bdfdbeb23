export * from './digits';
export * from './units';
export * from './words';
