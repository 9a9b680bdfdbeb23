export interface PinFailure {
  errorMessage?: string;
  localizedMessage?: string;
  /** The PIN could not be checked: no try is counted. */
  noInternet?: boolean;
}

/** Accepted unless there is an `errorMessage`. A check that throws counts as a wrong PIN. */
export type PinValidationResult = PinFailure | null | undefined | false;

export interface PinInputProps {
  header: string;
  message?: string | null;
  /** Tells the PIN that new customers get. */
  isDefaultPinShown?: boolean;
  onPinSuccess: () => void;
  /**
   * Takes over what follows a wrong PIN: no tries are counted and no block starts. The caller gives
   * the text back through `invalidPinMessage` and clears it in `cleanErrorMessage`.
   */
  onPinFailed?: ((text: string) => void) | null;
  /** Without it there is no link for a forgotten PIN. */
  onForgotPinPressed?: (() => void) | null;
  pinValidateFunction: (pin: string) => PinValidationResult | Promise<PinValidationResult>;
  invalidPinMessage?: string | null;
  /** Called before each check. */
  cleanErrorMessage?: () => void;
  /** Shown over the player, where there is less room. */
  fromPlayer?: boolean;
}
