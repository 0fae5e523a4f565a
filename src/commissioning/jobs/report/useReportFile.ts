/*
 * Moves a report through two states: `opening` once its file is on the phone, then `read` when the
 * view has loaded it. A new address or a retry runs the effect again, whose cleanup cancels the
 * download and drops `opening`, so the path falls back to the last report read. `isBusy`,
 * `isReady` and `retry` come from comparing the current address with those in `read` and `failed`.
 */
import { useEffect, useReducer, useState } from 'react';
import { useNewest } from '@/components/common/reading/useNewest';
import { REPORT_LOADING_TIMEOUT } from '@/constants/timeouts';
import { files, type Download } from '@/platform/files';
import { extractReportName, publishReport } from '@/reports/reportFiles';

interface ReportFile {
  address: string;
  path: string;
  /** 0 until the file was read. */
  pageCount: number;
}

/**
 * Fetches the report at an address and keeps it on the phone. Until the file has been read, and when that fails, the
 * report before it stays on view.
 */
export function useReportFile(address: string, onFailure: () => void) {
  const [read, setRead] = useState<ReportFile>();
  const [opening, setOpening] = useState<ReportFile>();
  // Holds the address that failed, not a flag, so a failure doesn't count against the next
  // address.
  const [failed, setFailed] = useState('');
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  const tellFailure = useNewest(onFailure);

  useEffect(() => {
    let isCurrent = true;
    let download: Download | undefined;
    setFailed('');
    const fetchFile = async () => {
      const name = extractReportName(address);
      if (!name) throw new Error('The address names no report');
      const path = files.pathOf(name);
      // `isCurrent` is checked after the wait, as the cleanup may have run already and couldn't
      // cancel a download begun now.
      if (!(await files.exists(path)) && isCurrent) {
        download = files.download(address, path);
        await download;
        publishReport(path);
      }
      if (isCurrent) setOpening({ address, path, pageCount: 0 });
    };
    const timer = setTimeout(() => {
      if (!address) return;
      fetchFile().catch(() => {
        if (!isCurrent) return;
        setFailed(address);
        tellFailure.current();
      });
    }, REPORT_LOADING_TIMEOUT);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      download?.cancel();
      setOpening(undefined);
    };
  }, [address, attempt, tellFailure]);

  const shown = opening ?? read;
  return {
    path: shown?.path,
    pageCount: read?.pageCount ?? 0,
    isBusy: Boolean(address) && failed !== address && read?.address !== address,
    isReady: Boolean(address) && read?.address === address,
    retry: address && failed === address ? tryAgain : undefined,
    /** Gives whether it is another report than before. */
    onLoad: (pageCount: number): boolean => {
      if (!opening) return false;
      setRead({ ...opening, pageCount });
      setOpening(undefined);
      return true;
    },
    onError: () => {
      if (!shown) return;
      // The unreadable file has to go, or `exists` would find it and the retry would skip the
      // download.
      void files.remove(shown.path);
      setOpening(undefined);
      // The last report read is forgotten only when it is itself the one that failed.
      if (!opening) setRead(undefined);
      setFailed(address);
      onFailure();
    },
  };
}
