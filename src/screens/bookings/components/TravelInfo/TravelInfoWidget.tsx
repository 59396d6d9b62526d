/*
 * Shows an information card for the first leg in a direction that concerns Amsterdam or Rotterdam,
 * and nothing if there is none. A press on the card sets local state that opens the guidance
 * sheet, and closing the sheet clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TrainDisruption } from '@/components/shared/TrainDisruption';
import { useAppSelector } from '@/core/store/hooks';
import { isAmsLeg, isAmsRotLeg } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { TrainText } from '@/screens/bookings/components/TrainText';
import { getTrainWords } from '@/screens/bookings/rules/trainWords';

import { TravelInfo } from './TravelInfo';
import { styles as S } from './TravelInfo.styles';

export type TravelInfoWidgetProps = {
  /** The legs of one direction. */
  legs: readonly Leg[] | null | undefined;
  withMargin?: boolean;
};

/** Tells travellers in advance about the ticket gates at two Dutch stations. */
export function TravelInfoWidget({ legs, withMargin = false }: TravelInfoWidgetProps) {
  const locale = useAppSelector(state => state.locale.locale);
  const [isShown, setIsShown] = useState(false);
  // The rule takes a list, so each leg is wrapped to be tested alone, which yields the matching
  // leg itself. Missing or empty legs give undefined.
  const leg = legs?.find(candidate => isAmsRotLeg([candidate]));
  // The hooks must stay above this return, as React needs the same ones on each render.
  if (!leg) return null;

  return (
    <View style={withMargin && S.withMargin}>
      <TrainDisruption
        testID="ams_rot_travel_info_widget"
        variant="info"
        arrowType="chevronRight"
        title={i18n.t('amsterdam.rotterdam.travelInfo.widget.title')}
        subTitle={
          <TrainText
            id="amsterdam.rotterdam.travelInfo.widget.content"
            words={getTrainWords(leg, locale)}
          />
        }
        onPress={() => setIsShown(true)}
      />
      <TravelInfo show={isShown} isAmsLeg={isAmsLeg(leg)} onClose={() => setIsShown(false)} />
    </View>
  );
}
