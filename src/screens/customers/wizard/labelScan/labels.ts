export const labels = {
  scanLabel: 'Scan Label',
  typeInstead: 'Type It Instead',
} as const;
