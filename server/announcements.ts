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
      de: {
        title: 'Willkommen in Quillmoor',
        body: 'Deine Leute haben sich eingelebt. Nimm Land in Besitz, bau Häuser und lass die Zeitalter vorbeiziehen. Viel Freude!',
      },
      fr: {
        title: 'Bienvenue à Quillmoor',
        body: 'Ton peuple est installé. Prends des terres, construis des maisons et laisse passer les âges. Amuse-toi bien !',
      },
      it: {
        title: 'Benvenuto a Quillmoor',
        body: 'La tua gente si è sistemata. Prendi terre, costruisci case e lascia scorrere le ere. Buon divertimento!',
      },
      es: {
        title: 'Te damos la bienvenida a Quillmoor',
        body: 'Tu gente ya está en casa. Consigue tierras, levanta casas y deja pasar las eras. ¡Que lo disfrutes!',
      },
      pt: {
        title: 'Boas-vindas a Quillmoor',
        body: 'Seu povo já se instalou. Conquiste terras, construa casas e deixe as eras passarem. Divirta-se!',
      },
      ru: {
        title: 'Добро пожаловать в Quillmoor',
        body: 'Твой народ обжился. Занимай земли, строй дома и смотри, как идут эпохи. Приятной игры!',
      },
      tr: {
        title: 'Quillmoor’a hoş geldin',
        body: 'Halkın yerleşti. Toprak edin, evler kur ve çağların geçişini izle. İyi eğlenceler!',
      },
      vn: {
        title: 'Chào mừng đến Quillmoor',
        body: 'Dân làng của bạn đã an cư. Hãy mở đất, dựng nhà và để các thời đại trôi qua. Chúc bạn vui!',
      },
      zh: {
        title: '欢迎来到 Quillmoor',
        body: '你的族人已经安顿下来。开垦土地，建造房屋，静看时代流转。玩得开心！',
      },
      'zh-tw': {
        title: '歡迎來到 Quillmoor',
        body: '你的族人已經安頓下來。開墾土地，建造房屋，靜看時代流轉。玩得開心！',
      },
      ja: {
        title: 'Quillmoor へようこそ',
        body: '人々はもう落ち着きました。土地を開き、家を建て、時代の移り変わりを楽しんでください。',
      },
      ko: {
        title: 'Quillmoor에 오신 걸 환영해요',
        body: '사람들이 자리를 잡았어요. 땅을 넓히고 집을 지으며 시대가 흐르는 걸 지켜보세요. 즐거운 시간 되세요!',
      },
    },
  },
];
