import type { AssignedUserRecord } from '@/store/records';

type Names = Pick<AssignedUserRecord, 'first_name' | 'last_name' | 'email'>;

/** A technician who has not given a name yet goes by the e-mail address. */
export function formatTechnicianName({ first_name, last_name, email }: Names): string {
  const name = [first_name, last_name].map((part) => part?.trim()).filter(Boolean);
  return name.join(' ') || email?.trim() || '-';
}

/** Those whose first or last name holds the text; all while there is none. */
export function findTechnicians<Technician extends Names>(all: Technician[], query: string): Technician[] {
  const wanted = query.toLowerCase();
  return all
    .filter(({ first_name, email }) => first_name || email)
    .filter(
      ({ first_name, last_name }) =>
        wanted === '' || [first_name, last_name].some((name) => name?.toLowerCase().includes(wanted)),
    );
}
