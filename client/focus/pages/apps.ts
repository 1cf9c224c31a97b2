export interface PhoneApp {
  appName: string;
  pkgId: string;
}

/** The phone lists "name:package" one after the other, parted by ";". A name may hold a colon, a package none. */
export const parseApps = (list: string): PhoneApp[] =>
  list.split(';').flatMap((entry) => {
    const at = entry.lastIndexOf(':');
    const pkgId = at < 0 ? '' : entry.slice(at + 1);
    return pkgId ? [{ appName: entry.slice(0, at), pkgId }] : [];
  });
