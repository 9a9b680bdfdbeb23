/** What one page of a reset hands to the next; the screen around them keeps it. */
export interface ResetCodeData {
  loginOrNickname?: string;
  type?: 'PARENTAL';
  code?: string;
}

/** Goes on. A record that it is given takes the place of the kept one. */
export type ResetAction = (data?: ResetCodeData) => void;

/** Which secret is being reset. */
export const RESET_TYPE = { PIN: 'PIN', PASSWORD: 'PASSWORD' } as const;
export type ResetType = (typeof RESET_TYPE)[keyof typeof RESET_TYPE];
