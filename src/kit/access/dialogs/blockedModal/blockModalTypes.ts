export const BlockModalTypes = {
  ACCESS: 'access',
  GEOBLOCK: 'geoBlock',
  ACCOUNT: 'account',
  CONCURRENCY: 'conccurrent_users',
  MVPD_PROTECTION_LEVEL_ACCESS: 'mvpd_protection_level_access',
  MVPD_PROTECTION_LEVEL_FULL: 'mvpd_protection_level_full',
} as const;

/** Applications may use types of their own; they count as "access". */
export type BlockModalType = (typeof BlockModalTypes)[keyof typeof BlockModalTypes] | (string & {});

/** Blocks that the viewer can do nothing about, with the code of their texts. */
const FINAL_BLOCK_CODES = new Map<BlockModalType, string>([
  [BlockModalTypes.GEOBLOCK, 'E05'],
  [BlockModalTypes.CONCURRENCY, 'E08'],
  [BlockModalTypes.MVPD_PROTECTION_LEVEL_FULL, 'E09'],
]);

const SIGN_IN_CODE = 'E02';

export const describeBlock = (type: BlockModalType) => ({
  errorCode: FINAL_BLOCK_CODES.get(type) ?? SIGN_IN_CODE,
  hasAction: !FINAL_BLOCK_CODES.has(type),
});
