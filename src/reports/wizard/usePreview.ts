import { useEffect, useRef, useState } from 'react';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { files } from '@/platform/files';
import { randomUUID } from '@/platform/randomId';
import { extractReportName } from '../reportFiles';

const discard = (path: string) => {
  if (path) files.remove(path).catch(() => undefined);
};

/** The file of a report that is not made yet. It holds a customer's data, so it goes with the next one or the step. */
export function usePreview() {
  const isShown = useIsShown();
  const newest = useRef('');
  const [openPath, setOpenPath] = useState('');
  useEffect(() => () => discard(newest.current), []);

  const show = async (address?: string | null) => {
    const name = extractReportName(address ?? '');
    if (!address || !name) throw new Error('The address names no report');
    const path = files.pathOf(`${randomUUID()}${name}`);
    await files.download(address, path);
    if (!isShown.current) return discard(path);
    discard(newest.current);
    newest.current = path;
    setOpenPath(path);
  };
  return { openPath, show, close: () => setOpenPath('') };
}
