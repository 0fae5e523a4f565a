import { catchUp } from './readAgain';
import { selected } from './selection';

/**
 * Makes a change in the cloud and shows its answer. What was pushed since the change was sent is newer than the answer:
 * then the records are read again, for only the cloud can tell what has become of them.
 */
export async function showAnswer<Answer>(
  change: () => Promise<Answer>,
  show: (answer: Answer) => void,
): Promise<void> {
  const customer = selected.customer();
  const system = selected.system();
  const answer = await change();
  if (selected.customer() === customer && selected.system() === system) show(answer);
  else catchUp();
}
