/*
 * Supplies the switch in both positions, enabled and disabled.
 */
import { useState } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Switch } from './Switch';

/**
 * Keeps the value in state, because Switch shows what it is given and doesn't remember a press.
 * The isOn prop is only the starting value.
 */
function Example({ isOn: first = false, disabled = false }) {
  const [isOn, setIsOn] = useState(first);
  return (
    <Switch
      value={isOn}
      onValueChange={setIsOn}
      disabled={disabled}
      accessibilityLabel="Travel alerts"
    />
  );
}

export const specimens: Specimens = {
  off: { Draw: () => <Example /> },
  on: { Draw: () => <Example isOn /> },
  'disabled, off': { Draw: () => <Example disabled /> },
  'disabled, on': { Draw: () => <Example isOn disabled /> },
};
