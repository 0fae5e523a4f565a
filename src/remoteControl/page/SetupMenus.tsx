/** @jsxImportSource preact */
import { useState } from 'preact/hooks';
import { Chooser } from './Chooser';
import { choicesOf, valueText } from './controls';
import { Icon } from './Icon';
import { dealerSettings, type SetupRow } from './dealerSettings';
import type { ScreenProps } from './start';

/** What the dealer sets once, when the thermostat is installed. */
export function SetupMenus(props: ScreenProps) {
  const { datamap, change } = props;
  const [open, setOpen] = useState<SetupRow>();
  const menus = Object.entries(dealerSettings)
    .map(([title, rows]) => ({ title, rows: rows.filter(({ setting }) => setting.supported(datamap)) }))
    .filter(({ rows }) => rows.length > 0);
  return (
    <main class="setup">
      <div class="list">
        {menus.map(({ title, rows }) => (
          <section key={title}>
            <h2>{title}</h2>
            {rows.map((row) => (
              <Row key={row.label} row={row} onOpen={() => setOpen(row)} {...props} />
            ))}
          </section>
        ))}
        <footer>
          {datamap.statModel} {datamap.statFirmware}
        </footer>
      </div>
      {open && props.mayEdit && (
        <Chooser
          choices={choicesOf(open.label, open.setting, datamap)}
          onChoose={change}
          onClose={() => setOpen(undefined)}
        />
      )}
    </main>
  );
}

function Row({
  row: { label, setting },
  datamap,
  mayEdit,
  change,
  onOpen,
}: ScreenProps & { row: SetupRow; onOpen: () => void }) {
  const value = setting.get(datamap);
  if (typeof value === 'boolean') {
    return (
      <button
        class="row"
        role="switch"
        aria-checked={value}
        disabled={!mayEdit}
        onClick={() => change(setting.set(datamap, !value))}
      >
        {label}
        <i class="switch" />
      </button>
    );
  }
  return (
    <button class="row" disabled={!mayEdit} onClick={onOpen}>
      {label}
      <b>{valueText(setting, datamap)}</b>
      <Icon name="next" />
    </button>
  );
}
