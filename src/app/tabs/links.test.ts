import { linking } from './links';

const open = (path: string) => linking.getStateFromPath?.(path, undefined as never);

test.each([
  ['/Customers/SystemDetail?currentSystem=s&customerId=c', 'SystemDetail'],
  ['/Customers/SystemDetail?currentSystem=s', undefined],
  ['/Customers/toString', undefined],
  ['/Customers/%zz?id=%zz', undefined],
])('%s opens the tab with %s', (path, above) => {
  const [tab] = open(path)?.routes ?? [];
  expect(tab?.name).toBe('Customers');
  expect(tab?.state?.routes.at(-1)?.name).toBe(above);
});

test.each(['/constructor', '/%', ''])('%j opens nothing', (path) => {
  expect(open(path)).toBeUndefined();
});
