/** The name of the failure of a download that its caller cancelled. */
export const DOWNLOAD_CANCELLED = 'DownloadCancelled';

/** A download under way. */
export interface Download extends Promise<void> {
  cancel(): void;
}

export interface ShareOptions {
  title: string;
  subject: string;
  path: string;
  /** What the file is called where it goes, with its extension. */
  name: string;
}

export interface Files {
  /** Where the app keeps a file of this name for itself. The phone may take it away when it runs out of room. */
  pathOf(name: string): string;
  exists(path: string): Promise<boolean>;
  /** Takes the place of a file that is there. */
  write(path: string, content: Uint8Array): Promise<void>;
  /** Also succeeds when there is no such file. */
  remove(path: string): Promise<void>;
  /** Saves the PDF at the address as the file at the path. What else is found there fails, and leaves no file. */
  download(address: string, path: string): Download;
  /** Puts a copy of a PDF where its reader looks for files: among the phone's downloads, from Android 10 on. */
  publish(path: string): Promise<void>;
  /** Hands a copy of a file to whatever the user chooses; a dismissal is an answer, not a failure. */
  share(options: ShareOptions): Promise<{ dismissed: boolean }>;
}

export const cancelled = (): Error =>
  Object.assign(new Error('The download was cancelled'), { name: DOWNLOAD_CANCELLED });

/** These lead to another folder, mean something in an address, or are refused in the names of files. */
const UNSAFE = /[/\\:*?"<>|#%\p{Cc}]/gu;

export const safeName = (name: string): string => name.replace(UNSAFE, ' ');

/** How far into a file a PDF may begin. */
export const PDF_START = 1024;

/** Networks that want a sign-in, and servers in trouble, answer with a page and the status of a success. */
export function requirePdf(start: string): void {
  if (!start.includes('%PDF-')) throw new Error('The file is no PDF');
}
