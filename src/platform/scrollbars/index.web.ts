/** Some browsers draw wide scrollbars beside what scrolls, white unless a page asks for another colour. */
export function darkenScrollbars(): void {
  document.documentElement.style.scrollbarColor = '#6c6c6c transparent';
}
