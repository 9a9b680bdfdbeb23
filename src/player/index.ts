/**
 * The player as applications see it. Its entries can also be taken one by one from `surface/`; what
 * the player's own files need they import directly.
 */
export * as PlayerUIKit from './surface/PlayerUIKit';
