import type { Camera } from './Camera';
import type { MapPoint } from './projection';

/** A finger that moves less than this presses. */
const SLACK = 8;

interface Grip extends MapPoint {
  /** Between two fingers. */
  distance: number;
}

/** Lets fingers and the mouse move the map, until the returned function is called. */
export function followGestures(area: HTMLElement, camera: Camera): () => void {
  const fingers = new Map<number, MapPoint>();
  let isMoving = false;

  const pointOf = ({ clientX, clientY }: MouseEvent): MapPoint => {
    const { left, top } = area.getBoundingClientRect();
    return { x: clientX - left, y: clientY - top };
  };
  const grip = (): Grip => {
    const [one = { x: 0, y: 0 }, other = one] = [...fingers.values()];
    return {
      x: (one.x + other.x) / 2,
      y: (one.y + other.y) / 2,
      distance: Math.hypot(one.x - other.x, one.y - other.y),
    };
  };

  const press = (event: PointerEvent) => {
    if (fingers.size < 2) fingers.set(event.pointerId, pointOf(event));
  };
  const move = (event: PointerEvent) => {
    const before = fingers.get(event.pointerId);
    if (!before) return;
    const point = pointOf(event);
    if (!isMoving && Math.hypot(point.x - before.x, point.y - before.y) < SLACK) return;
    isMoving = true;
    // From now on no marker under the finger takes the touch for a press.
    area.setPointerCapture(event.pointerId);
    const from = grip();
    fingers.set(event.pointerId, point);
    const to = grip();
    camera.drag(from, to, from.distance > 0 ? to.distance / from.distance : 1);
  };
  const release = (event: PointerEvent) => {
    fingers.delete(event.pointerId);
    isMoving = fingers.size > 0;
  };
  const turn = (event: WheelEvent) => {
    event.preventDefault();
    const point = pointOf(event);
    camera.drag(point, point, 2 ** (-event.deltaY / 300));
  };
  const zoomIn = (event: MouseEvent) => {
    const point = pointOf(event);
    camera.drag(point, point, 2);
  };

  const listeners = {
    pointerdown: press,
    pointermove: move,
    pointerup: release,
    pointercancel: release,
    wheel: turn,
    dblclick: zoomIn,
  };
  for (const [event, listener] of Object.entries(listeners)) {
    area.addEventListener(event, listener as EventListener, { passive: false });
  }
  return () => {
    for (const [event, listener] of Object.entries(listeners)) {
      area.removeEventListener(event, listener as EventListener);
    }
  };
}
