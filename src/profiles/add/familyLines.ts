/*
 * Flattens the families into heading, family and member rows for a single list, with a key on each
 * row, keeping the given order.
 */
import type { FamilyOption } from '@/routes/profiles';
import type { ModelMember } from '../offline/tables';

export type FamilyLine =
  | { kind: 'heading'; key: string; text: string }
  | { kind: 'family'; key: string; family: FamilyOption }
  | { kind: 'member'; key: string; family: FamilyOption; member: ModelMember };

/** The families that the search leaves, each run of one kind under its heading, the opened one with its models. */
export function familyLines(
  families: readonly FamilyOption[],
  search: string,
  openedId?: string,
): FamilyLine[] {
  // An empty search is contained in every title, so it keeps all families.
  const wanted = search.toLowerCase();
  let lastKind: string | undefined;
  return families
    .filter(({ title }) => title.toLowerCase().includes(wanted))
    .flatMap((family) => {
      const { id, name, data } = family;
      const lines: FamilyLine[] = [{ kind: 'family', key: id, family }];
      // Compared with the previous remaining family only: kinds A, A, B give two headings, but A,
      // B, A give three, so the input should arrive grouped.
      if (name !== lastKind) lines.unshift({ kind: 'heading', key: `above ${id}`, text: name });
      lastKind = name;
      if (id === openedId) {
        lines.push(
          ...data.map((member) => ({ kind: 'member', key: `${id} ${member.id}`, family, member }) as const),
        );
      }
      return lines;
    });
}
