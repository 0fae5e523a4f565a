export const texts = {
  title: 'Locations',
  noSystems: 'No systems installed ',
  group: (count: number) => `${count} locations`,
} as const;
