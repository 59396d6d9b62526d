import { useEffect, useEffectEvent, useState } from 'react';

type Handlers<Item> = {
  load: () => Promise<Item[]>;
  /** `isEmpty` until a list has been loaded once. */
  onFailure: (error: unknown, isEmpty: boolean) => void;
};

/**
 * A list that loads when its screen opens, and again on `reload`. If that fails, the items loaded
 * before stay.
 */
export function useLoadedList<Item>({ load, onFailure }: Handlers<Item>) {
  const [items, setItems] = useState<Item[]>();
  const [isLoading, setIsLoading] = useState(true);

  const ask = () =>
    load()
      .then(setItems, (error: unknown) => onFailure(error, !items))
      .then(() => setIsLoading(false));
  const open = useEffectEvent(ask);
  useEffect(() => void open(), []);

  const reload = () => {
    setIsLoading(true);
    return ask();
  };
  return { items, isLoading, reload };
}
