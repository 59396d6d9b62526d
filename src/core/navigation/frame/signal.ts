/** An event that happens repeatedly and can be awaited. */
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
