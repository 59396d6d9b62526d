/*
 * Draws a card for one tier of the club, with its name, price, benefits and extra points. The tier
 * code is the key to everything shown: colours, badge and name come from shared helpers, and the
 * figures and benefits from clubCardTiers. Price and SelectionTriangle are small parts of the
 * card, and Price looks up its own data from the same code. The card keeps no state, so its look
 * follows from its props alone.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import type { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import { getLoyaltyImages } from '@/screens/loyalty/rules/getLoyaltyImages';
import { tierLevelContent } from '@/screens/loyalty/rules/tierLevelContent';

import { styles } from './ClubCard.styles';
import { clubCardTiers } from './clubCardTiers';

/**
 * Without the optional props, the line crosses the whole card and the tier isn't marked as the
 * member's own.
 */
type ClubCardProps = {
  tierCode: LoyaltyTierCode;
  /** The half of the card that the line runs through. Next to each other, the lines form a track. */
  dividerAlignment?: 'left' | 'center' | 'right';
  /** Whether this is the member's own tier. */
  isActive?: boolean;
};

/** A tier of the club: what it takes, and what it offers. */
export function ClubCard({
  tierCode,
  dividerAlignment = 'center',
  isActive = false,
}: ClubCardProps) {
  // The text colour also paints the triangle, the line and the icons, while accentColor fills the
  // pill and the benefits box.
  const { accentColor, asterikColor, backgroundColor, color } = getLoyaltyColours(tierCode);
  // A tier without an entry still gets a card: the benefits box stays empty, and the note and the
  // bonus are left out. A bonus of 0 would be shown as "+0%", because only undefined hides it.
  // Each benefit is a translation key that doubles as the React key, so it may occur only once per
  // tier.
  const { benefits = [], bonusPoints, asterikText } = clubCardTiers[tierCode] ?? {};
  // Needs its capital letter, since JSX would take a lower-case name for a built-in element.
  const Badge = getLoyaltyImages(tierCode).icon;
  // Within the divider the line is drawn first and the marker over it. The marker has the card's
  // own background, so the line breaks off around the icon instead of running through it. The
  // triangle is positioned absolutely and takes no room from the band below it.
  return (
    <View testID={`clubCard-${tierCode}`} style={[styles.card, { backgroundColor }]}>
      {isActive && <SelectionTriangle colour={color} />}
      <View style={styles.band}>
        <View style={styles.tier}>
          <Badge height={40} />
          <CorvantaText
            role="heading"
            variant="BrandSemiHeadingS"
            colour={color}
            margin={0}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.name}
          >
            {tierLevelContent(tierCode).name}
          </CorvantaText>
        </View>
        <View style={[styles.pill, { backgroundColor: accentColor }]}>
          <Price tierCode={tierCode} />
        </View>
      </View>
      <View style={styles.divider}>
        <View style={[styles.line, styles[dividerAlignment], { backgroundColor: color }]} />
        <View style={[styles.marker, { backgroundColor }]}>
          <Icon
            icon={isActive ? 'trainStreamlinedFilled' : 'location2'}
            width={32}
            height={32}
            color={color}
          />
        </View>
      </View>
      <View style={[styles.band, styles.benefitsBand]}>
        <View style={[styles.benefits, { backgroundColor: accentColor }]}>
          {benefits.map(benefit => (
            <View key={benefit} style={styles.benefit}>
              <Icon icon="tick" color={color} style={styles.tick} />
              <CorvantaText variant="BodyShortM" colour={color} style={styles.benefitText}>
                {i18n.t(benefit)}
              </CorvantaText>
            </View>
          ))}
        </View>
        {asterikText && (
          <CorvantaText variant="BodyS" colour={asterikColor} textAlign="center">
            {i18n.t(asterikText)}
          </CorvantaText>
        )}
        {bonusPoints !== undefined && (
          <View style={styles.bonus}>
            <CorvantaText
              variant="FunctionalHeadingS"
              colour={color}
              textAlign="center"
              margin={0}
            >{`+${bonusPoints}%`}</CorvantaText>
            <CorvantaText colour={color} textAlign="center">
              {i18n.t('clubCard.benefits.extraRewardPoints')}
            </CorvantaText>
          </View>
        )}
      </View>
    </View>
  );
}

/** The status points that the tier takes. */
function Price({ tierCode }: { tierCode: LoyaltyTierCode }) {
  // Looked up again from the tier code, so the caller has no colour to pass and the text always
  // matches the card.
  const { color } = getLoyaltyColours(tierCode);
  // Undefined both for a tier without an entry and for one without this figure; the two are
  // treated alike.
  const statusPoints = clubCardTiers[tierCode]?.statusPoints;
  // Zero counts as free too, as the test is for a truthy value. The space after the number parts
  // it from the label that follows in the same line of text: 500 would give "500 " and then the
  // label. A free tier shows the word for it and no label.
  const amount = statusPoints ? `${statusPoints} ` : i18n.t('clubCard.label.free');
  return (
    <CorvantaText variant="BodyMCollapsed" colour={color} textAlign="center">
      <CorvantaText variant="BodyMCollapsedBold" colour={color}>
        {amount}
      </CorvantaText>
      {statusPoints ? i18n.t('moreHeaders.statusPoints') : ''}
    </CorvantaText>
  );
}

/**
 * The path runs along the top edge from 0 to 24 and down to the point at 12, 12, so the triangle
 * points downwards into the card. It fills the 24 by 12 box exactly; another size needs another
 * path. Screen readers skip it.
 */
const SelectionTriangle = ({ colour }: { colour: string }) => (
  <Svg aria-hidden width={24} height={12} style={[styles.triangle]}>
    <Path d="M0 0H24L12 12Z" fill={colour} />
  </Svg>
);
