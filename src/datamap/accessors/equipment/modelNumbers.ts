/** Matches no model number. */
const NONE = /(?!)/;

/**
 * The model numbers that tell furnaces apart, each anchored at the start. Until the product range's patterns are
 * entered here, no furnace counts as one of these.
 */
export const furnaceModels = {
  tovrel: NONE,
  tovrelR410a: NONE,
  orvikR410a: NONE,
  halvernR410a: NONE,
  ultraLowNox: NONE,
  qavQ: NONE,
};
