/** The engine host, with all that is drawn over it. */
export * from './playerUIPackageIndex';
