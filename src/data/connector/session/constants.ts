/** The client id while no token gives one. */
export const UNINDENTIFIED_CLIENT_ID = -1;
