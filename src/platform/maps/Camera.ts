import type { Position } from '../position/types';
import { type MapPoint, project, unproject } from './projection';
import type { MapRegion } from './types';

/** The largest scale has room for single houses, the smallest for a continent. */
const SCALES = { smallest: 256 * 2 ** 2.5, largest: 256 * 2 ** 18 };
const JOURNEY = 350;

/** What the browser's map shows: the point of the world in the middle, and how many pixels the world is wide. */
export class Camera {
  private middle: MapPoint = { x: 0.5, y: 0.5 };
  private scale = SCALES.smallest;
  private size = { width: 0, height: 0 };
  private awaitedFrame = 0;
  private journey = 0;

  /** `draw` is called once for each frame in which the view differs. */
  constructor(
    private start: MapRegion | undefined,
    private readonly draw: () => void,
  ) {}

  resize(width: number, height: number): void {
    this.size = { width, height };
    if (this.start && width > 0 && height > 0) {
      this.look(this.viewOf(this.start));
      this.start = undefined;
    }
    this.redraw();
  }

  /** How the world lies on the screen: a point is drawn at `x * scale + left`, `y * scale + top`. */
  get view() {
    const { width, height } = this.size;
    const { middle, scale } = this;
    return { width, height, scale, left: width / 2 - middle.x * scale, top: height / 2 - middle.y * scale };
  }

  get region(): MapRegion {
    const { width, height, scale, left, top } = this.view;
    const northWest = unproject({ x: -left / scale, y: -top / scale });
    const southEast = unproject({ x: (width - left) / scale, y: (height - top) / scale });
    return {
      ...unproject(this.middle),
      latitudeDelta: northWest.latitude - southEast.latitude,
      longitudeDelta: southEast.longitude - northWest.longitude,
    };
  }

  /** What lay at one place of the screen now lies at the other, that many times as large. */
  drag(from: MapPoint, to: MapPoint, growth = 1): void {
    cancelAnimationFrame(this.journey);
    const { width, height, scale, left, top } = this.view;
    const held = { x: (from.x - left) / scale, y: (from.y - top) / scale };
    const next = clamp(scale * growth);
    this.look({
      scale: next,
      middle: { x: held.x + (width / 2 - to.x) / next, y: held.y + (height / 2 - to.y) / next },
    });
  }

  moveTo(region: MapRegion): void {
    cancelAnimationFrame(this.journey);
    const from = { middle: this.middle, scale: this.scale };
    const to = this.viewOf(region);
    const began = performance.now();
    const step = () => {
      const part = Math.min(1, (performance.now() - began) / JOURNEY);
      const eased = part * (2 - part);
      const scale = from.scale * (to.scale / from.scale) ** eased;
      // On a straight way that ends in the middle of the screen, the view closes in as it moves.
      const way =
        to.scale === from.scale ? eased : (1 / from.scale - 1 / scale) / (1 / from.scale - 1 / to.scale);
      this.look({
        scale,
        middle: {
          x: from.middle.x + (to.middle.x - from.middle.x) * way,
          y: from.middle.y + (to.middle.y - from.middle.y) * way,
        },
      });
      if (part < 1) this.journey = requestAnimationFrame(step);
    };
    step();
  }

  redraw(): void {
    if (this.awaitedFrame || this.size.width === 0) return;
    this.awaitedFrame = requestAnimationFrame(() => {
      this.awaitedFrame = 0;
      this.draw();
    });
  }

  stop(): void {
    cancelAnimationFrame(this.journey);
    cancelAnimationFrame(this.awaitedFrame);
    this.awaitedFrame = 0;
  }

  private look({ middle, scale }: { middle: MapPoint; scale: number }): void {
    this.middle = middle;
    this.scale = scale;
    this.redraw();
  }

  private viewOf({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
    const corner = (side: 1 | -1): Position => ({
      latitude: latitude - (side * latitudeDelta) / 2,
      longitude: longitude + (side * longitudeDelta) / 2,
    });
    const [northWest, southEast] = [project(corner(-1)), project(corner(1))];
    const { width, height } = this.size;
    return {
      middle: project({ latitude, longitude }),
      scale: clamp(Math.min(width / (southEast.x - northWest.x), height / (southEast.y - northWest.y))),
    };
  }
}

const clamp = (scale: number) => Math.min(SCALES.largest, Math.max(SCALES.smallest, scale));
