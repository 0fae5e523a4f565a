/** A page has no folders: what it saved is kept by path for as long as it is open. */
export const saved = new Map<string, Blob>();
