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
  /** Saves what is at the address as the file at the path; on Android the file also shows among the phone's downloads. */
  download(address: string, path: string): Download;
  /** Hands a file to whatever the user chooses; a dismissal is an answer, not a failure. */
  share(options: { title: string; subject: string; url: string }): Promise<{ dismissed: boolean }>;
}

export const cancelled = (): Error =>
  Object.assign(new Error('The download was cancelled'), { name: DOWNLOAD_CANCELLED });
