/** @jsxImportSource preact */
import { useEffect, useRef } from 'preact/hooks';
import type { PartialDatamap } from '@/datamap';
import type { Choices } from './controls';
import { Icon } from './Icon';

interface ChooserProps {
  choices: Choices;
  onChoose: (changes: PartialDatamap) => void;
  onClose: () => void;
}

/** Covers the screen with the choices of one setting, the current one in sight. */
export function Chooser({ choices: { title, options }, onChoose, onClose }: ChooserProps) {
  const current = useRef<HTMLButtonElement>(null);
  useEffect(() => current.current?.scrollIntoView({ block: 'center' }), []);
  return (
    <div class="chooser" role="dialog" aria-label={title}>
      <header>
        <h1>{title}</h1>
        <button class="round" aria-label="Close" onClick={onClose}>
          <Icon name="close" />
        </button>
      </header>
      <div class="list" role="radiogroup">
        {options.map(({ label, isCurrent, changes }) => (
          <button
            key={label}
            ref={isCurrent ? current : undefined}
            class="row"
            role="radio"
            aria-checked={isCurrent}
            onClick={() => {
              if (!isCurrent) onChoose(changes());
              onClose();
            }}
          >
            {label}
            {isCurrent && <Icon name="check" />}
          </button>
        ))}
      </div>
    </div>
  );
}
