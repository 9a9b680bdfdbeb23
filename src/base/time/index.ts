export * from './digits';
export * from './localizedDates';
export * from './plurals';
