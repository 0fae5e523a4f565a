import { MathUtils } from '@/utils/math';

/** The record keeps tenths, and -5 and 5.6 make 0.5999999999999996. */
export const tenths = (value: number) => MathUtils.round(value, 0.1);

interface Limits {
  /** The least distance between the two ends. */
  deltaMin: number;
  min: number;
  max: number;
}

/**
 * A low and a high value inside a band. Setting one end keeps it inside the band and pushes the other end away when
 * the two would come too close. The values it starts with are taken as they are.
 */
export class Range {
  private ends: { low: number; high: number };
  private readonly limits: Limits;

  constructor(low: number, high: number, limits: Partial<Limits> = {}) {
    this.ends = { low, high };
    this.limits = { deltaMin: 1, min: -Infinity, max: Infinity, ...limits };
  }

  get low() {
    return this.ends.low;
  }

  set low(value: number) {
    const { deltaMin, min, max } = this.limits;
    const low = MathUtils.clamp(value, min, max - deltaMin);
    this.ends = { low, high: Math.max(this.ends.high, tenths(low + deltaMin)) };
  }

  get high() {
    return this.ends.high;
  }

  set high(value: number) {
    const { deltaMin, min, max } = this.limits;
    const high = MathUtils.clamp(value, min + deltaMin, max);
    this.ends = { low: Math.min(this.ends.low, tenths(high - deltaMin)), high };
  }
}
