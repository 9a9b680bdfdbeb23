/** Where the operator keeps the list that tells phones from tablets. */
export const DEVICE_TYPES_SOURCE = {
  url: process.env.EXPO_PUBLIC_DEVICE_TYPES_URL || 'http://localhost:8787/devices/deviceTypes.json',
};
