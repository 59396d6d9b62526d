import { useState } from 'react';

/** What its argument was when the component was drawn before; nothing at first. */
export function useLastActiveState(current: boolean): boolean | undefined {
  const [last, setLast] = useState<boolean>();
  if (last !== current) setLast(current);
  return last;
}
