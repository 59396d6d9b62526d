/*
 * Shows translated texts around a list of station names in an information sheet. It keeps no
 * state: the parent opens it with `show` and has to set that to false in onClose. The names come
 * untranslated from ELIGIBLE_FREE_BRUSSELS_STATIONS and serve as React keys and test ids too, so a
 * name must not occur twice in that list.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { InformationSheet } from '@/components/shared/InformationSheet';
import { i18n } from '@/localisation';

import { ELIGIBLE_FREE_BRUSSELS_STATIONS } from './eligibleStations';
import { styles as S } from './FreeTransfer.styles';

export type FreeTransferProps = { show: boolean; onClose: () => void };

/** The stations of Brussels that the ticket is also valid to. */
export const FreeTransfer = ({ show, onClose }: FreeTransferProps) => (
  <InformationSheet show={show} onClose={onClose}>
    <CorvantaText role="heading" variant="FunctionalHeadingS" textAlign="center">
      {i18n.t('freeRailBrusselsInfoScreen.label.title')}
    </CorvantaText>
    <CorvantaText>{i18n.t('freeRailBrusselsInfoScreen.label.intro')}</CorvantaText>
    <View style={S.stations}>
      {ELIGIBLE_FREE_BRUSSELS_STATIONS.map(station => (
        <CorvantaText key={station} testID={`freeRailTransfersStation-${station}`}>
          {station}
        </CorvantaText>
      ))}
    </View>
    <CorvantaText style={S.notValid}>
      {i18n.t('freeRailBrusselsInfoScreen.label.notValid')}
    </CorvantaText>
    <CorvantaText>{i18n.t('freeRailBrusselsInfoScreen.label.howToUse')}</CorvantaText>
    <CorvantaText variant="BodyLBold">
      {i18n.t('freeRailBrusselsInfoScreen.label.limitations')}
    </CorvantaText>
  </InformationSheet>
);
