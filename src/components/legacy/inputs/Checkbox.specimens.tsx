/*
 * Samples of the checkbox by itself and inside its error wrapper, all built on the same consent
 * props.
 */
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Checkbox } from './Checkbox';
import { CheckboxWithErrorLabel } from './CheckboxWithErrorLabel';

/**
 * Passed both as content and as spoken label, because the box does not take its label from the
 * content.
 */
const german = 'Ja, ich möchte Angebote und Neuigkeiten von Corvanta per E-Mail erhalten.';

const consent = {
  accessibilityLabel: 'I am 16 or older',
  // The type requires a handler, but the box ticks without its help since it keeps its own state.
  onPressHandler: () => {},
  content: <LegacyCorvantaText>I am 16 or older</LegacyCorvantaText>,
};

export const specimens: Specimens = {
  empty: { Draw: () => <Checkbox {...consent} /> },
  ticked: { Draw: () => <Checkbox {...consent} checked /> },
  'long German text': {
    Draw: () => (
      <Checkbox
        {...consent}
        accessibilityLabel={german}
        content={<LegacyCorvantaText>{german}</LegacyCorvantaText>}
      />
    ),
  },
  'in error': {
    // The name also ends up in the box's test id, here 'checkbox-age'.
    Draw: () => (
      <CheckboxWithErrorLabel
        {...consent}
        name="age"
        isError
        errorLabel="You need to be 16 or older to join"
      />
    ),
  },
};
