interface Share {
  num_value: number | null;
  per_value: number | null;
}

/** How many systems a category has and, in percent, their part of all. What the cloud has not counted is none. */
export const shareIn = (share: Share | null) => ({
  count: share?.num_value ?? 0,
  percentage: share?.per_value ?? 0,
});
