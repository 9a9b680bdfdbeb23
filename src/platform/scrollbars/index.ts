/** Phones draw theirs over the page, in a colour that suits what lies below. */
export function darkenScrollbars(): void {}
