import {
  createContext,
  Fragment,
  useCallback,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  type ReactNode,
} from 'react';
import { View } from 'react-native';

type Place = (id: string, alert?: ReactNode) => void;

const HostContext = createContext<Place | undefined>(undefined);

/** A whole screen. While one of its alerts is open, screen readers cannot reach what lies beneath either. */
export function AlertHost({ children }: { children: ReactNode }) {
  const [alerts, setAlerts] = useState<ReadonlyMap<string, ReactNode>>(new Map());
  const place = useCallback<Place>((id, alert) => {
    setAlerts((shown) => {
      const next = new Map(shown);
      if (alert) next.set(id, alert);
      else next.delete(id);
      return next;
    });
  }, []);
  return (
    <View style={{ flex: 1 }}>
      {/* A view that came and went with the alert would take the keyboard from the field within it. */}
      <View collapsable={false} aria-hidden={alerts.size > 0} style={{ flex: 1 }}>
        <HostContext value={place}>{children}</HostContext>
      </View>
      {[...alerts].map(([id, alert]) => (
        <Fragment key={id}>{alert}</Fragment>
      ))}
    </View>
  );
}

/** Draws an alert over the screen that it is placed in. */
export function OverScreen({ children }: { children: ReactNode }) {
  const place = useContext(HostContext);
  const id = useId();
  useLayoutEffect(() => place?.(id, children), [place, id, children]);
  useLayoutEffect(() => () => place?.(id), [place, id]);
  return place ? null : children;
}
