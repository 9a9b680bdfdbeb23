export { createExpoVideoDriver as createDriver } from './expo/expoVideoDriver';

/** The engine is a part of the phone. */
export const prepareEngine = async (): Promise<void> => {};
