/** @jsxImportSource preact */
import { render } from 'preact';
import { useCallback, useLayoutEffect, useRef, useState } from 'preact/hooks';
import type { Datamap, PartialDatamap } from '@/datamap';
import { wholeDatamap } from '@/datamap/whole';
import { connect, type Dialect } from './connection';
import { Home } from './Home';
import { SetupMenus } from './SetupMenus';

/** What every screen of the thermostat works on. */
export interface ScreenProps {
  datamap: Datamap;
  mayEdit: boolean;
  /** Shows the changes at once and sends them. */
  change: (changes: PartialDatamap) => void;
}

const COMMISSIONED = 1;

function Thermostat({ dialect }: { dialect: Dialect }) {
  const [datamap, setDatamap] = useState<Datamap>();
  const [mayEdit, setMayEdit] = useState(false);
  const send = useRef<(changes: PartialDatamap) => void>();
  useLayoutEffect(() => {
    send.current = connect(dialect, (news) => {
      // A thermostat that has just started tells little, which would read as default settings.
      if (news.datamap?.units !== undefined) setDatamap(wholeDatamap(news.datamap));
      if (news.mayEdit !== undefined) setMayEdit(news.mayEdit);
    });
  }, [dialect]);

  const change = useCallback((changes: PartialDatamap) => {
    setDatamap((before) => before && { ...before, ...changes });
    send.current?.(changes);
  }, []);

  if (!datamap) return <p class="waiting">Waiting for the thermostat</p>;
  const Screen = datamap.commissionStatus === COMMISSIONED ? Home : SetupMenus;
  return <Screen datamap={datamap} mayEdit={mayEdit} change={change} />;
}

export const start = (dialect: Dialect) => render(<Thermostat dialect={dialect} />, document.body);
