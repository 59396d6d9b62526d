/*
 * Shows the club's page with a join button fixed below the scrolling content. The page owns both
 * consents, which the content reports through setters, and passes them on when the button is
 * pressed. `useJoining` does the joining and tells whether it is in progress, which blocks the
 * button meanwhile.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import loyaltyNonMember from '@/assets/clubCorvanta/loyaltyNonMember.jpg';
import { LegacyButton, ParallaxHeader } from '@/components/legacy';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { Colours } from '@/components/shared/tokens';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';

import { JoinClubContent, JoinClubHeader } from './components';
import { styles } from './JoinClubCorvantaInfoScreen.styles';
import { useJoining } from './useJoining';

/** A page about the club, for links that invite to it. */
function JoinClubCorvantaInfo({ componentId }: ScreenComponentProps<'JoinClubCorvantaInfoScreen'>) {
  const [hasAgeConsent, setHasAgeConsent] = useState(false);
  const [hasMarketingConsent, setHasMarketingConsent] = useState(false);
  // Stays true after the first press. The age error thus appears only once the customer has tried
  // to join, goes when she ticks the box and returns if she unticks it.
  const [isSubmitted, setIsSubmitted] = useState(false);
  const { join, isJoining } = useJoining();
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ParallaxHeader>(null);

  // The age consent is a condition, the marketing consent merely a choice that is passed along:
  // with age true and marketing false, joining starts without the newsletter.
  const submit = () => {
    setIsSubmitted(true);
    if (hasAgeConsent) void join({ wantsNewsletter: hasMarketingConsent });
    // The button is always in view, but the box and its error stand at the end of the page.
    else page.current?.scrollToEnd();
  };

  const joinForFree = i18n.t('club.content.cta');
  // The bar is a sibling of the scrolling part, so it doesn't scroll away. The bottom inset is
  // added as a margin to keep the button clear of the system's area.
  return (
    <View style={styles.page}>
      <ParallaxHeader
        ref={page}
        currentScreenId={componentId}
        heroImage={loyaltyNonMember}
        heroImageHeight={220}
        withFade={false}
        heroChild={<JoinClubHeader />}
      >
        <JoinClubContent
          componentId={componentId}
          isAgeMissing={isSubmitted && !hasAgeConsent}
          setAgeConsent={setHasAgeConsent}
          setMarketingConsent={setHasMarketingConsent}
        />
      </ParallaxHeader>
      <View style={[styles.bar, { marginBottom: bottom }]}>
        <LegacyButton
          testID="joinClubCorvantaButton"
          accessibilityLabel={joinForFree}
          isLoading={isJoining}
          disabled={isJoining}
          onPress={submit}
        >
          {joinForFree}
        </LegacyButton>
      </View>
    </View>
  );
}

export const JoinClubCorvantaInfoScreen: ScreenComponent<'JoinClubCorvantaInfoScreen'> =
  WithFeedback(JoinClubCorvantaInfo, { background: Colours.Greyscale.White });

// Set on the wrapped component, since that is the one exported as the screen.
JoinClubCorvantaInfoScreen.options = () => ({
  popGesture: false,
  topBar: {
    visible: false,
    drawBehind: true,
    background: 'transparent',
    backButton: { visible: false },
  },
  bottomTabs: { visible: false },
});
