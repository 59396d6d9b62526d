/*
 * Shows the radio button in both variants, each in its normal, disabled and error state. Every
 * specimen draws a pair with one button checked, so both appearances are visible together.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { RadioButton } from './RadioButton';
import type { RadioButtonProps } from './RadioButton';

/**
 * The given state is spread last and applies to both buttons. Setting checked in it would override
 * the choice and make the two look alike.
 */
function Pair(state: Partial<RadioButtonProps>) {
  const [chosen, setChosen] = useState('adult');
  return (
    <View role="radiogroup" style={{ flexDirection: 'row', gap: spaceTokens.l }}>
      {['adult', 'child'].map(passenger => (
        <RadioButton
          key={passenger}
          aria-label={passenger}
          checked={passenger === chosen}
          onPress={() => setChosen(passenger)}
          {...state}
        />
      ))}
    </View>
  );
}

const { CoreNavy } = Colours.Core;

/**
 * The dark specimens pass no variant, because that is the button's default.
 */
export const specimens: Specimens = {
  light: { Draw: () => <Pair variant="light" /> },
  'light, disabled': { Draw: () => <Pair variant="light" disabled /> },
  'light, in error': { Draw: () => <Pair variant="light" error /> },
  dark: { ground: CoreNavy, Draw: () => <Pair /> },
  'dark, disabled': { ground: CoreNavy, Draw: () => <Pair disabled /> },
  'dark, in error': { ground: CoreNavy, Draw: () => <Pair error /> },
};
