import { files } from '@/platform/files';
import { getCleanUrlForSharing, sharePdf } from './reportFiles';

jest.mock('@/platform/files', () => ({ files: { share: jest.fn() } }));

const id = '0a7b4241-15dc-4c67-9003-BBA6c151381f';

test.each([
  [`file:///reports/Commissioning-Ada-${id}.pdf`, 'file:///reports/Commissioning-Ada.pdf'],
  [`file:///${id}/Ada-${id}.PDF`, `file:///${id}/Ada.PDF`],
  ['file:///reports/Ada-17.pdf', 'file:///reports/Ada-17.pdf'],
  [`file:///reports/Ada-${id}-2.pdf`, `file:///reports/Ada-${id}-2.pdf`],
])('%s is shared as %s', (address, clean) => {
  expect(getCleanUrlForSharing(address)).toBe(clean);
});

test.each([
  ['a finished share', () => Promise.resolve({ dismissed: false }), { success: true }],
  ['a dismissal', () => Promise.resolve({ dismissed: true }), { success: false }],
  [
    'a sheet that does not open',
    () => Promise.reject(new Error('No activity')),
    { errorMessage: 'Error occured while sharing the report' },
  ],
])('%s is an answer', async (_case, open, answer) => {
  jest.mocked(files.share).mockImplementation(open);
  await expect(sharePdf('Commissioning Report', '/a.pdf', 'A.pdf')).resolves.toEqual(answer);
});
