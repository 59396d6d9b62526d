import type { Language } from '@/localisation';

export const MENU_TYPES = ['menu', 'drinks', 'deals'] as const;

export type MenuType = (typeof MENU_TYPES)[number];

/**
 * The server's entity tag of each stored document, which changes when there is a newer one. Not all
 * servers send them.
 */
export type MenuEtags = Partial<Record<MenuType, string>>;

export type PdfsState = {
  onBoardMenu: {
    directoriesCreated: boolean;
    /** If a language has a record, all its documents are on the phone, whatever their tags. */
    menuEtags: Record<Language, MenuEtags | null>;
  };
};

export const initialPdfs: PdfsState = {
  onBoardMenu: {
    directoriesCreated: false,
    menuEtags: { de: null, fr: null, en: null, nl: null },
  },
};
