import { Card } from '@/components/common/Card';
import { SwitchView } from '@/components/common/SwitchView';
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
        <SwitchView
          key={id}
          name={text}
          isEnabled={chosen.includes(id)}
          enableKey={id}
          onSwitchValueChangeKey={toggle}
        />
      ))}
    </Card>
  );
}
