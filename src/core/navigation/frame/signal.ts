/** Something that happens again and again, and can be waited for. */
export const createSignal = () => {
  const waiting = new Set<() => void>();
  return {
    next: () => new Promise<void>(resolve => waiting.add(resolve)),
    tell: () => {
      for (const goOn of waiting) goOn();
      waiting.clear();
    },
  };
};
