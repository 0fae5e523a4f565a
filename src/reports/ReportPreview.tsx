import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { StringConstants } from '@/constants/strings';
import { files } from '@/platform/files';
import { PdfView } from '@/platform/pdf';

/** A report's file on a sheet, all its pages one below the other. */
export function ReportPreview({ path, onClose }: { path: string; onClose: () => void }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const fail = () => {
    setState('failed');
    // The next visit fetches it anew.
    files.remove(path).catch(() => undefined);
  };
  return (
    <ModalComponent visibility title={StringConstants.Reports.ReportPreview} backAction={onClose}>
      {state === 'failed' ? (
        <ErrorState text={StringConstants.Alert.Message.PdfError} />
      ) : (
        <View style={styles.page}>
          <PdfView path={path} onLoad={() => setState('shown')} onError={fail} style={styles.page} />
          {state === 'loading' && (
            <View style={StyleSheet.absoluteFill}>
              <LoadingState />
            </View>
          )}
        </View>
      )}
    </ModalComponent>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
