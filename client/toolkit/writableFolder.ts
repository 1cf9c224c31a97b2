/** Files that the app writes for its host, by name: a picture to share, icons of other apps. */
export const writableFolder = new Map<string, Blob>();
