import { startTransition, useCallback, useEffect, useRef, useState } from 'react';

/**
 * State that changes only after the next frame has been painted. React's own deferred value is drawn
 * before the frame ends, which delays the letter that was just typed.
 */
export function useStateAfterPaint<Value>(first: Value) {
  const [value, setValue] = useState(first);
  const cancel = useRef(() => {});
  useEffect(() => () => cancel.current(), []);

  const setAfterPaint = useCallback((next: Value) => {
    cancel.current();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => startTransition(() => setValue(next)));
    });
    cancel.current = () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return [value, setAfterPaint] as const;
}
