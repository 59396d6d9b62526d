/*
 * Shows a heading, a short text and a button that opens the form for joining the club. The form is
 * rendered along with the block, and the local state decides whether it is visible: the button
 * sets it, and the form's `onClose` clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { JoinClubCorvanta } from '@/screens/loyalty/JoinClubCorvanta';

import { styles } from './ClubInvitation.styles';

const { White } = Colours.Greyscale;

/** Invites a customer to join the club. */
export function JoinClubCorvantaHeader() {
  const [isVisible, setIsVisible] = useState(false);
  const joinNow = i18n.t('club.label.joinNow');
  // `lowFoot` has to follow `foot` in the style array, so that its height of 70 replaces 130;
  // there is no star to make room for here. The edge has the navy of the page.
  return (
    <View style={styles.invitation}>
      <CorvantaText
        role="heading"
        variant="BrandSemiHeadingS"
        colour={White}
        textAlign="center"
        margin={0}
      >
        {i18n.t('club.content.join')}
      </CorvantaText>
      <CorvantaText variant="BodyM" colour={White} textAlign="center" style={styles.info}>
        {i18n.t('club.content.collectPoints')}
      </CorvantaText>
      <Button
        testId="registerButton"
        text={joinNow}
        accessibilityLabel={joinNow}
        onPressHandler={() => setIsVisible(true)}
      />
      <View aria-hidden style={[styles.foot, styles.lowFoot]}>
        <AngledEdge colour={Colours.Core.CoreNavy} />
      </View>
      <JoinClubCorvanta isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </View>
  );
}
