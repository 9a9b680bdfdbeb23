/** The three faces of the app in one browser. */
export const printAddresses = (base: string) => {
  console.log(`
  phone   ${base}/?device=phone
  tablet  ${base}/?device=tablet
  web     ${base}/
`);
};
