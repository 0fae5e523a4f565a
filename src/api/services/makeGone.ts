/**
 * Deletes a record. When that fails, the record may be gone all the same: only the answer was lost, or an earlier attempt
 * has done it.
 */
export async function makeGone(
  remove: () => Promise<unknown>,
  isGone: () => Promise<boolean>,
): Promise<void> {
  try {
    await remove();
  } catch (failure) {
    if (!(await isGone().catch(() => false))) throw failure;
  }
}
