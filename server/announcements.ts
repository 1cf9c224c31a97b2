export interface Announcement {
  /** Milliseconds. */
  madeAt: number;
  /** Language code to texts; English is always there. */
  texts: Record<string, AnnouncementText> & { en: AnnouncementText };
}

export interface AnnouncementText {
  title: string;
  body: string;
  /** Label and address of a link. */
  cta?: string;
  url?: string;
}

/** Newest first. */
export const announcements: Announcement[] = [
  {
    madeAt: Date.UTC(2027, 0, 1),
    texts: {
      en: {
        title: 'Welcome to Quillmoor',
        body: 'Your people have settled in. Claim land, raise houses and let the ages pass. Have a good time!',
      },
    },
  },
];
