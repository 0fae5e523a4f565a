const listeners: (() => void)[] = [];

/** Steps through the history that code has asked for, such as those after a press on the header's back control. */
let stepsOfCode = 0;
/** What waits for the browser to be back at the page's entry: requests sent before that would fail. */
const undoing: (() => void)[] = [];

const go = window.history.go.bind(window.history);
window.history.go = (steps) => {
  stepsOfCode += 1;
  go(steps);
};

// The navigation listens too. This module is loaded before it, so this comes first and can keep a step from it.
window.addEventListener(
  'popstate',
  (event) => {
    const onUndone = undoing.shift();
    if (onUndone) {
      event.stopImmediatePropagation();
      return onUndone();
    }
    if (stepsOfCode > 0) {
      stepsOfCode -= 1;
      return;
    }
    const newest = listeners.at(-1);
    if (!newest) return;
    event.stopImmediatePropagation();
    // The browser has left the page's entry already.
    undoing.push(newest);
    go(1);
  },
  { capture: true },
);

/** Takes the presses of the browser's back button: only the newest listener gets them. Gives what ends it. */
export function takeBackKey(listener: () => void): () => void {
  const own = () => listener();
  listeners.push(own);
  return () => void listeners.splice(listeners.indexOf(own), 1);
}
