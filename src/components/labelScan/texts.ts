export const texts = {
  scanLabel: 'Scan Label',
  typeInstead: 'Type It Instead',
} as const;
