/*
 * Draws the lower part of the header in two moving layers: the coloured block, which is stretched
 * sideways as the page scrolls, and the content over it, which has an opacity ramp. The customer
 * in the store decides both the colours, through the tier code, and the texts and button, through
 * getLoyaltyContent. The type of that button selects the action: the login screen, the sheet for
 * joining, or the digital card. The block's colour and bar style also go to useGrownBlock,
 * together with the setter for the status bar.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import altura from '@/assets/dashboardHeaders/altura.png';
import { FooterBlock } from '@/assets/dashboardHeaders/FooterBlock';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { Spark } from '@/components/shared/Spark';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { ClubCorvantaScreen, LoginScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { showLoyaltyDigitalCard } from '@/core/screens/modals';
import { useAppSelector } from '@/core/store/hooks';
import { isHighestTier } from '@/data/customer/tiers';
import { JoinClubCorvanta } from '@/screens/loyalty/JoinClubCorvanta';

import { MovingLayer } from '../MovingLayer';
import type { ScrollingHeaderProps } from '../types';
import { growBlock, useGrownBlock } from '../useGrownBlock';
import {
  BLOCK_MAX_SCALE,
  IS_NAME_ABOVE_BLOCK,
  PRE_BOOKING_BLOCK_HEIGHT,
  PRE_BOOKING_BLOCK_WIDTH,
  PRE_BOOKING_HEADER_HEIGHT,
} from './constants';
import { getLoyaltyContent } from './loyaltyStep';
import { PlaceName } from './PlaceName';
import { useOfferedReward } from './useOfferedReward';

/**
 * Calculated once when the module loads, from constants alone, so each render passes the same
 * ramps to the layers.
 */
const { grownOffset, opacity, scaleX } = growBlock({
  headerHeight: PRE_BOOKING_HEADER_HEIGHT,
  blockHeight: PRE_BOOKING_BLOCK_HEIGHT,
  maxScale: BLOCK_MAX_SCALE,
  grownAt: 0.85,
  fades: [0.7, 0.8],
});

/** The name of the place, and the club's next step on a block in the tier's colour. */
export function PreBookingFooter({ scrollY, setStatusBar }: ScrollingHeaderProps) {
  const { push } = useNavigation();
  // The whole slice is selected, since getLoyaltyContent needs both the account and whether the
  // loyalty service is unavailable.
  const user = useAppSelector(state => state.user);
  // Kept here because the button that opens the sheet is drawn here. The sheet asks to be closed
  // through onClose.
  const [isJoinSheetVisible, setIsJoinSheetVisible] = useState(false);
  // Undefined for a guest and for a customer without a tier, so the functions that take it have to
  // accept that.
  const tierCode = user.account?.profile?.loyalty?.tier?.tierCode;
  const { backgroundColor, color, barStyle, buttonType } = getLoyaltyColours(tierCode);
  const { title, subtitle, button } = getLoyaltyContent(user);
  const reward = useOfferedReward();
  // Gets the same background colour as the block, so a change of tier reaches both together.
  useGrownBlock({
    grownOffset,
    scrollY,
    setStatusBar,
    colour: backgroundColor,
    barStyle,
  });

  // The keys are the button types of getLoyaltyContent, so a new type there needs an entry here.
  // Joining opens a sheet on this page, while the other two leave the header as it is.
  const steps = {
    login: () => void push({ name: LoginScreen }),
    joinClub: () => setIsJoinSheetVisible(true),
    // The card is given the colour of the block, so the two match.
    seeCard: () => void showLoyaltyDigitalCard(backgroundColor),
  };

  // The content isn't a child of the block's layer, because the horizontal scaling would distort
  // the text and the picture for the highest tier. The texts on the block ignore the phone's font
  // size, as the block stays 156 high. On narrow phones an offered reward removes the spark, and
  // PlaceName leaves out the name in that case too.
  return (
    <View style={styles.footer}>
      {!(reward && IS_NAME_ABOVE_BLOCK) && (
        <Spark colour={Colours.Core.SecondaryYellow} size={24} style={styles.spark} />
      )}
      <MovingLayer scrollY={scrollY} scaleX={scaleX} style={styles.block}>
        <FooterBlock colour={backgroundColor} />
      </MovingLayer>
      <MovingLayer scrollY={scrollY} opacity={opacity} style={StyleSheet.absoluteFill}>
        {isHighestTier(tierCode) && <Image source={altura} style={styles.block} />}
        <PlaceName />
        <View style={styles.step}>
          <Touchable
            testID="club-corvanta-button"
            onPress={() => void push({ name: ClubCorvantaScreen })}
          >
            <CorvantaText
              variant="BrandSemiHeadingS"
              colour={color}
              textAlign="center"
              margin={0}
              allowFontScaling={false}
            >
              {title}
            </CorvantaText>
            {subtitle && (
              <CorvantaText
                variant="BodyS"
                colour={color}
                textAlign="center"
                allowFontScaling={false}
              >
                {subtitle}
              </CorvantaText>
            )}
          </Touchable>
          {button && (
            <Button
              testId="preTravel"
              variant={buttonType}
              size="sm"
              text={button.text}
              leftIcon={button.leftIcon}
              leftIconSize={16}
              rightIcon={button.rightIcon}
              rightIconSize={16}
              allowFontScaling={false}
              onPressHandler={steps[button.type]}
            />
          )}
        </View>
      </MovingLayer>
      {/* The next customer gets a sheet of her own, whatever the former one is still waiting for. */}
      <JoinClubCorvanta
        key={user.account?.customerId}
        isVisible={isJoinSheetVisible}
        onClose={() => setIsJoinSheetVisible(false)}
      />
    </View>
  );
}

/**
 * The footer is only as high as the block, so the spark, at 156 + 4 = 160 from the bottom, lies
 * above its top edge. The step repeats the block's width and height to stay centred over it.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: PRE_BOOKING_BLOCK_HEIGHT,
  },
  /** Extends a point beyond the edge, so that there is no visible gap. */
  block: {
    position: 'absolute',
    right: -1,
    bottom: 0,
    width: PRE_BOOKING_BLOCK_WIDTH,
    height: PRE_BOOKING_BLOCK_HEIGHT,
  },
  spark: {
    position: 'absolute',
    right: IS_NAME_ABOVE_BLOCK ? spaceTokens.m : 90,
    bottom: PRE_BOOKING_BLOCK_HEIGHT + 4,
  },
  step: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: PRE_BOOKING_BLOCK_WIDTH,
    height: PRE_BOOKING_BLOCK_HEIGHT,
    justifyContent: 'center',
    gap: spaceTokens.m,
    paddingLeft: spaceTokens.xxl,
    paddingRight: spaceTokens.m,
  },
});
