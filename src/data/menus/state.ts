export type MenuLanguage = 'de' | 'fr' | 'en' | 'nl';

/** The server's entity tag of each stored document: tells when a newer one is out. */
export type MenuEtags = { deals?: string; drinks?: string; menu?: string };

export type PdfsState = {
  onBoardMenu: {
    directoriesCreated: boolean;
    menuEtags: Record<MenuLanguage, MenuEtags | null>;
  };
};

export const initialPdfs: PdfsState = {
  onBoardMenu: {
    directoriesCreated: false,
    menuEtags: { de: null, fr: null, en: null, nl: null },
  },
};
