/** Window in layout units, as the device is usually held. */
export const DEVICE_SIZES = {
  phone: { width: 390, height: 844 },
  tablet: { width: 1180, height: 820 },
} as const;
