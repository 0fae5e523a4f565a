import { Card } from '@/components/common/lists/Card';
import { SwitchRow } from '../SwitchRow';
import { useStoredOptions } from './useStoredOptions';

interface StatusSwitchesProps {
  /** Where the phone keeps the choice. */
  storageKey: string;
  /** The texts by the ids that are stored. */
  options: Readonly<Record<string, string>>;
}

export function StatusSwitches({ storageKey, options }: StatusSwitchesProps) {
  const { chosen, toggle } = useStoredOptions(storageKey, Object.keys(options));
  if (!chosen) return null;
  return (
    <Card>
      {Object.entries(options).map(([id, text]) => (
        <SwitchRow key={id} id={id} text={text} isOn={chosen.includes(id)} onToggle={toggle} />
      ))}
    </Card>
  );
}
