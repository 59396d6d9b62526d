/*
 * Shows the top bar with a text input whose value lives in a small form, and a button below that
 * switches between dark and light.
 */
import { useState } from 'react';
import { useController, useForm } from 'react-hook-form';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { TopNav } from '@/components/shared/TopNav';
import { Touchable } from '@/components/shared/Touchable';

import { FullWidth } from '../components/FullWidth';

export function RebrandTopNav({ onClose }: { onClose: () => void }) {
  // Kept apart from the form, so a change of mode leaves the typed text alone.
  const [isDark, setIsDark] = useState(true);
  // A reset without arguments returns to these default values, here an empty input.
  const { control, reset } = useForm({ defaultValues: { input: '' } });
  const { field } = useController({ control, name: 'input' });

  return (
    <FullWidth>
      <TopNav
        title="Main title"
        mode={isDark ? 'dark' : 'light'}
        hasInput
        inputName="input"
        inputValue={field.value}
        onChange={field.onChange}
        onReset={() => reset()}
        onClose={onClose}
      />
      <Touchable onPress={() => setIsDark(!isDark)}>
        <CorvantaText textAlign="center">Toggle mode</CorvantaText>
      </Touchable>
    </FullWidth>
  );
}
