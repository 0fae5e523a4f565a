/** Fails with the given error when the answer takes longer than `patience`. Phones may wait for a lost one without end. */
export async function inTime<Answer>(
  answer: Promise<Answer>,
  patience: number,
  late: Error,
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(late), patience);
  });
  return Promise.race([answer, end]).finally(() => clearTimeout(timer));
}
