/** Two windows would overwrite what the other one saves. */
export interface OnlyWindow {
  /** Resolves as soon as no other window has the app open. */
  enter: () => Promise<void>;
  useIsOpenElsewhere: () => boolean;
}
