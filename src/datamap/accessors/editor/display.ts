import { toggle } from '../setting';

/** Profiles keep it as 0 and 1. */
export const LightBar = toggle('lightBarEnabled', { off: 0, on: 1 });
