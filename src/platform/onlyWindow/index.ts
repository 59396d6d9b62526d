import type { OnlyWindow } from './contract';

/** A phone opens an app only once. */
export const onlyWindow: OnlyWindow = {
  enter: async () => {},
  useIsOpenElsewhere: () => false,
};
