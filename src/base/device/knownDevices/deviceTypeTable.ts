import { DEVICE_CODES } from './deviceCodes.ts';

type DeviceTypeTable = Record<string, Record<string, string>>;

/** Brand names that phones of one maker report, some of them for the same model. */
const SISTER_BRANDS: Record<string, readonly string[]> = {
  huawei: ['honor'],
  xiaomi: ['redmi', 'poco'],
};

function buildTable(): DeviceTypeTable {
  const table: DeviceTypeTable = {};
  for (const [brand, types] of Object.entries(DEVICE_CODES)) {
    const devices: Record<string, string> = {};
    for (const [type, codes] of Object.entries(types)) {
      for (const code of codes.trim().split(/\s+/)) devices[code] = type;
    }
    for (const name of [brand, ...(SISTER_BRANDS[brand] ?? [])]) table[name] = devices;
  }
  return table;
}

/** Brand → device → type, in the form of the operator's list. */
export const DEVICE_TYPE_TABLE = buildTable();
