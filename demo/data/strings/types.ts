/** Key (without its prefix) to the text in English, Slovak and Czech. */
export type TextTable = Readonly<Record<string, readonly [en: string, sk: string, cs: string]>>;
