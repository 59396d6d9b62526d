/*
 * Gives the example states of the disruption card: its three variants, folded and open content,
 * and a long title.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { spaceTokens } from '@/components/shared/tokens';

import { TrainDisruption } from './TrainDisruption';
import type { TrainDisruptionProps } from './TrainDisruption';

/**
 * The state is spread over a default title and subtitle, so an entry names only what differs. An
 * empty one shows the card's own defaults: the `error` variant, which can't be pressed without a
 * handler.
 */
const draw = (state: TrainDisruptionProps): Specimen => ({
  Draw: () => (
    <TrainDisruption
      title="Your train is cancelled"
      subTitle={<CorvantaText variant="BodyM">10:24, London to Paris, 12 Jun</CorvantaText>}
      {...state}
    />
  ),
});

/**
 * Shared by the folded and the open state, so that those two differ in `isCollapsed` alone.
 */
const content = (
  <CorvantaText style={{ marginTop: spaceTokens.xs }}>
    Change to another train, or ask for your money back.
  </CorvantaText>
);

/**
 * The folded state doesn't need `isCollapsed`, since a card starts collapsed by default.
 */
export const specimens: Specimens = {
  error: draw({}),
  'info, opens a screen': draw({ variant: 'info', arrowType: 'chevronRight', onPress: () => {} }),
  'warning, folded': draw({ variant: 'warning', showOptions: true, children: content }),
  'warning, open': draw({
    variant: 'warning',
    showOptions: true,
    isCollapsed: false,
    children: content,
  }),
  'long German title': draw({
    title: 'Fahrplanänderung: Ihr Zug fährt von einem anderen Bahnhof ab',
    showOptions: true,
  }),
};
