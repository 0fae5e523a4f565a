/** The name of the failure of a download that its caller cancelled. */
export const DOWNLOAD_CANCELLED = 'DownloadCancelled';

export interface SavedFile {
  path(): string;
}

/** A download under way. */
export interface Download extends Promise<SavedFile> {
  cancel(): void;
}

export interface Files {
  /** Where reports are kept: Android's shared downloads, on iOS the app's own documents. */
  reportFolder(): string;
  /** The app's own documents. */
  documentFolder(): string;
  exists(path: string): Promise<boolean>;
  /** Takes the place of a file that is there. */
  write(path: string, content: Uint8Array): Promise<void>;
  /** Takes the place of a file that is there. */
  copy(from: string, to: string): Promise<void>;
  /** Also succeeds when there is no such file. */
  remove(path: string): Promise<void>;
  /** Saves what is at the address as the file at the path; on Android the file also shows among the phone's downloads. */
  download(address: string, path: string): Download;
  /** Hands a file to whatever the user chooses; a dismissal is an answer, not a failure. */
  share(options: { title: string; subject: string; url: string }): Promise<{ dismissed: boolean }>;
}

export const cancelled = (): Error =>
  Object.assign(new Error('The download was cancelled'), { name: DOWNLOAD_CANCELLED });
