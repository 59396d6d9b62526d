import { useState } from 'react';

/** The value from the previous render; undefined at first. */
export function useLastActiveState(current: boolean): boolean | undefined {
  const [last, setLast] = useState<boolean>();
  if (last !== current) setLast(current);
  return last;
}
