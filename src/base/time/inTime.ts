/** The answer, or nothing when it lets the viewer wait for too long. */
export async function inTime<Answer>(
  answer: Promise<Answer>,
  longestWait: number,
): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), longestWait);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
}
