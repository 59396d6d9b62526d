import { useRef } from 'react';

const DOUBLE_TAP_MS = 500;

/**
 * Asks whether a press is the second one of a double tap on the same thing. For what a press does at
 * once, without a busy button or another screen in the way.
 */
export function useDoubleTap(): (thing: string) => boolean {
  const last = useRef({ thing: '', at: -Infinity });
  return thing => {
    const at = performance.now();
    const isSecond = thing === last.current.thing && at - last.current.at < DOUBLE_TAP_MS;
    if (!isSecond) last.current = { thing, at };
    return isSecond;
  };
}
