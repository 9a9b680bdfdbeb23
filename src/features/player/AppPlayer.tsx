/** The player, over every page, for as long as there is something to play. */
export default function AppPlayer() {
  return null;
}
