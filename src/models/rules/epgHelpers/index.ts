export * from './constants';
export * from './dateInterval';
export * from './decoration';
export * from './rows';
