/** The languages that the café on board prints its menus in. */
export const MENU_LANGUAGES = ['de', 'fr', 'en', 'nl'] as const;

export type MenuLanguage = (typeof MENU_LANGUAGES)[number];

export const MENU_TYPES = ['menu', 'drinks', 'deals'] as const;

export type MenuType = (typeof MENU_TYPES)[number];

/** The server's entity tag of each stored document: tells when a newer one is out. Not every server has them. */
export type MenuEtags = Partial<Record<MenuType, string>>;

export type PdfsState = {
  onBoardMenu: {
    directoriesCreated: boolean;
    /** A language with a record has all its documents on the phone, whatever their tags. */
    menuEtags: Record<MenuLanguage, MenuEtags | null>;
  };
};

export const initialPdfs: PdfsState = {
  onBoardMenu: {
    directoriesCreated: false,
    menuEtags: { de: null, fr: null, en: null, nl: null },
  },
};
