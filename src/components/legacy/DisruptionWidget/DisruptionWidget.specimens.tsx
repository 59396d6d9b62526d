/*
 * Shows the disruption card in two ways: through the widget, whose content depends on the response
 * to its request, and as the plain card with fixed text, which needs no request.
 */
import { DeprecatedWidget } from '@/components/legacy/DeprecatedWidget';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { DisruptionWidget } from './DisruptionWidget';

export const specimens: Specimens = {
  'while trains are disrupted': {
    isWide: true,
    // Mounting triggers one check, so the card can only appear once that response is in.
    Draw: () => <DisruptionWidget locale="uk-en" appearanceState="didAppear" />,
  },
  'its card alone': {
    isWide: true,
    Draw: () => (
      <DeprecatedWidget headerText="Reisehinweise" dismissFunction={() => {}}>
        <LegacyCorvantaText style={{ padding: 14 }}>
          Heute fahren alle Züge nach Plan.
        </LegacyCorvantaText>
      </DeprecatedWidget>
    ),
  },
};
