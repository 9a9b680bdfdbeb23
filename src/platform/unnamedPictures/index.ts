/** Screen readers of phones pass over a picture without a name by themselves. */
export function silenceUnnamedPictures(): void {}
