/*
 * Lists the button's sample states: one for each button type, then sizes, icons, busy and disabled
 * variants, and a live press counter. The static samples go through `state`, which turns a set of
 * props into an entry. `draw` supplies a label and an empty press handler, which the sample's own
 * props can override.
 */
import { useState } from 'react';
import { View } from 'react-native';

import information from '@/assets/icons/information.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { BACKGROUND_COLOUR_LIGHTBOX } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { BUTTON_TYPES, ICON_POSITIONS } from './constants';
import type { ButtonType } from './constants';
import { LegacyButton } from './LegacyButton';
import type { LegacyButtonProps } from './LegacyButton';

/**
 * All props are optional here, because `draw` fills in the required ones.
 */
type SampleProps = Partial<LegacyButtonProps>;

/** A large button's width already includes its margins. */
const draw =
  ({ children = 'Join now', ...props }: SampleProps) =>
  () => (
    <View style={{ paddingVertical: 8, alignItems: 'center' }}>
      <LegacyButton accessibilityLabel={children} onPress={() => {}} {...props}>
        {children}
      </LegacyButton>
    </View>
  );

const state = (props: SampleProps) => ({ isWide: true, Draw: draw(props) });

/**
 * The white ghost type has a transparent background with white text and border, so it gets the
 * lightbox colour behind it. The other types ask for no ground.
 */
const byType = (type: ButtonType) => ({
  ...state({ type }),
  ground: type === BUTTON_TYPES.WHITE_GHOST ? BACKGROUND_COLOUR_LIGHTBOX : undefined,
});

/** On Android a quick series of presses counts as one. On iPhones each press counts. */
function PressCounter() {
  // Counts the calls that reach the handler, not the touches, which is what makes the difference
  // between the platforms visible.
  const [presses, setPresses] = useState(0);
  return (
    <View style={{ paddingVertical: 8, alignItems: 'center', gap: 8 }}>
      <LegacyButton
        accessibilityLabel="Count"
        onPress={() => setPresses(presses + 1)}
        testID="counter"
      >
        Count
      </LegacyButton>
      <LegacyCorvantaText testID="presses">{`Presses: ${presses}`}</LegacyCorvantaText>
    </View>
  );
}

/**
 * The first entries are made from `BUTTON_TYPES`, so a new type gets its sample without a change
 * here. Each is named by the type's value, such as `whiteGhost`.
 */
export const specimens: Specimens = {
  ...Object.fromEntries(Object.values(BUTTON_TYPES).map(type => [type, byType(type)])),
  medium: state({ size: 'medium' }),
  small: state({ size: 'small' }),
  'as written': state({ upperCase: false }),
  disabled: state({ disabled: true }),
  busy: state({ isLoading: true }),
  'busy and disabled': state({ isLoading: true, disabled: true, type: 'secondaryDark' }),
  'icon at the edge': state({ icon: { src: information, position: ICON_POSITIONS.LEFT } }),
  'small with icon': state({
    size: 'small',
    icon: { src: information, position: ICON_POSITIONS.RIGHT },
  }),
  'long German label': state({
    children: 'Bestätigungscode erneut an die E-Mail-Adresse senden',
    type: 'primaryDarkVireo',
  }),
  'pressed quickly': { isWide: true, Draw: PressCounter },
};
