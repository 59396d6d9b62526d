type Day = { isChosen: boolean; isFirst: boolean };

/** A button that stays chosen. */
export const dayControls = ({ isChosen }: Day) => ({ 'aria-selected': isChosen });
