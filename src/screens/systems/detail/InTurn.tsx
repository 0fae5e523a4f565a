import { Fragment, useEffect, useState, type ReactNode } from 'react';

/** Draws the sections of a long screen one after the other from its top, so that a touch between them is heard. */
export function InTurn({ children }: { children: ReactNode[] }) {
  const [count, setCount] = useState(1);
  const isComplete = count >= children.length;
  useEffect(() => {
    if (isComplete) return;
    const timer = setTimeout(() => setCount(count + 1));
    return () => clearTimeout(timer);
  }, [count, isComplete]);
  return children.slice(0, count).map((section, index) => <Fragment key={index}>{section}</Fragment>);
}
