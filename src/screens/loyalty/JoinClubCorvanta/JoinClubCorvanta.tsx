import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { InformationSheet } from '@/components/shared/InformationSheet';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

const benefits = [
  'joinClubCorvanta.earnPoints',
  'joinClubCorvanta.spendPoints',
  'joinClubCorvanta.deals',
  'joinClubCorvanta.sharePoints',
  'joinClubCorvanta.partnerOffers',
] as const;

type JoinClubCorvantaProps = { isVisible: boolean; onClose: () => void };

/** The benefits of joining the club. */
export const JoinClubCorvanta = ({ isVisible, onClose }: JoinClubCorvantaProps) => (
  <InformationSheet show={isVisible} onClose={onClose}>
    <CorvantaText role="heading" variant="FunctionalHeadingM" colour={Colours.Core.CoreNavy}>
      {i18n.t('joinClubCorvanta.title')}
    </CorvantaText>
    <View style={styles.benefits}>
      {benefits.map(benefit => (
        <TextWithIcon key={benefit} icon="tick">
          {i18n.t(benefit)}
        </TextWithIcon>
      ))}
    </View>
  </InformationSheet>
);

const styles = StyleSheet.create({ benefits: { gap: spaceTokens.m } });
