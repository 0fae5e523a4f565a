import { Status, StatusName } from '@/components/common/StatusComponent';
import { getBrandName } from '@/constants/brand';
import { dateText } from '@/utils/dateText';
import { capitalizeFirstLetter } from '@/utils/text';

interface Fault {
  code: string;
  name: string;
  status: { name: string };
}

/** Found by the cloud's own analysis, not reported by the equipment. */
export const isAnalysed = ({ status }: Pick<Fault, 'status'>): boolean =>
  status.name === Status.NeedsAttention;

/** How serious the fault is and which unit it concerns: "Critical Error | Code 57 | Furnace". */
export function statusLine(fault: Fault): string {
  const { code, name, status } = fault;
  if (isAnalysed(fault)) return `${StatusName.NeedsAttention} | ${name === 'Custom' ? 'Outdoor Unit' : name}`;
  return `${capitalizeFirstLetter(status.name)} Error | Code ${code} | ${name}`;
}

/** The cloud writes the actions of its analysis for one brand. */
export const getCorrectiveActionText = (fault: Pick<Fault, 'status'>, text: string): string =>
  isAnalysed(fault) ? text.replace('Tovrel', getBrandName) : text;

/** The local date and time, "March 5, 2025, 1:07 pm". */
export const formatMoment = (timestamp: string): string => dateText(timestamp, 'MMMM d, yyyy, h:mm aaa');
