/*
 * Sample passenger rows for a page of component states. One stateful row stands in for the parent
 * that owns the count, and the samples override some of its props to show refused steps,
 * wheelchair users, errors and a hint.
 */
import { useState } from 'react';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { NotificationBox } from '@/components/shared/Notification';
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { i18n } from '@/localisation';

import { PassengerSelect } from './PassengerSelect';
import type { PassengerSelectProps } from './PassengerSelect';
import { PassengerErrorType, PassengerType } from './types';

const { Adult, Child, Companion, Infant } = PassengerType;

/**
 * Starts at 1 and clamps at 0, since the counter can ask for -1. Both flags are true while a step
 * is possible, so at 1 both are true and at 0 the one for minus turns false. The overrides are
 * spread last and win, even over the count.
 */
function Row(state: Partial<PassengerSelectProps>) {
  const [count, setCount] = useState(1);
  return (
    <PassengerSelect
      type={Adult}
      passengerCount={count}
      onChange={wanted => setCount(Math.max(0, wanted))}
      minusDisabled={count > 0}
      plusDisabled={count < 9}
      {...state}
    />
  );
}

/**
 * Turns a set of overrides into a sample with a count of its own.
 */
const draw = (state: Partial<PassengerSelectProps>): Specimen => ({
  Draw: () => <Row {...state} />,
});

export const specimens: Specimens = {
  rest: draw({}),
  'steps refused': draw({ type: Infant, minusDisabled: false, plusDisabled: false }),
  'in a wheelchair': draw({ isWheelchair: true, showAsRadio: true, plusDisabled: false }),
  companion: draw({ isWheelchair: true, type: Companion }),
  error: {
    Draw: () => (
      <Row error={i18n.t('passengerSelector.oneAdult')} errorType={PassengerErrorType.OneAdult} />
    ),
  },
  'too many': {
    // This type gives a warning whose text is drawn by the link component, unlike the error above,
    // which is plain text in an error box.
    Draw: () => (
      <Row
        error={i18n.t('passengerSelector.maxPassengers')}
        errorType={PassengerErrorType.MaxPassengers}
      />
    ),
  },
  'with a hint': {
    // The hint is an element that the caller builds, so it brings its own box.
    Draw: () => (
      <Row
        type={Child}
        info={
          <NotificationBox variant="info">
            <CorvantaText variant="BodyMCollapsed">
              {i18n.t('passengerSelector.child.info')}
            </CorvantaText>
          </NotificationBox>
        }
      />
    ),
  },
};
