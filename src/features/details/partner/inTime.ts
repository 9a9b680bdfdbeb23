/** A film that can be played isn't held back for longer by what its partner has to say. */
const PATIENCE = 1500;

/** The answer, or nothing when it is late. */
export const inTime = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([
    answer,
    new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), PATIENCE)),
  ]);
