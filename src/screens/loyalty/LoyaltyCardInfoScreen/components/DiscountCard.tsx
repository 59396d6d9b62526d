/*
 * Renders one discount as a white card: logo, name and shop in a row, conditions below a dashed
 * line if there are any, and a coloured badge in the top right corner. The title, store and
 * subtitle are translation keys, translated here. The title also goes untranslated into the test
 * IDs, which therefore stay the same in every language. The badge lies outside the normal layout,
 * so the row reserves room for it with an empty view of the same size.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card, CardSection, LegacyCorvantaText, SuperscriptNumber } from '@/components/legacy';
import { COLOUR_TERTIARY } from '@/components/legacy/theme';
import { i18n } from '@/localisation';
import type { CardDiscount } from '@/screens/loyalty/cardTypes';

type DiscountProps = { discount: CardDiscount };

/** An offer of a shop, with the discount in the card's corner. */
export function DiscountCard({ discount }: DiscountProps) {
  const { icon, title, subTitle, store, termsReferenceNumber } = discount;
  // The footnote number appears once at most: behind the conditions if there is a subtitle,
  // otherwise behind the store. Without a number this is false, which React doesn't render.
  const reference = !!termsReferenceNumber && (
    <SuperscriptNumber value={termsReferenceNumber} style={styles.details} />
  );
  // The empty view at the end of the row keeps a long title from running under the badge. The
  // badge is the last child, so it is drawn over the rest.
  return (
    <Card>
      <CardSection styles={styles.section}>
        <View testID={`discountCardBackground-${title}`} style={styles.card}>
          <View style={styles.shop}>
            <View style={styles.logo}>
              <Image
                testID={`discountImage-${title}`}
                source={icon}
                resizeMode="contain"
                style={styles.logoImage}
              />
            </View>
            <View style={styles.names}>
              <LegacyCorvantaText
                testID={`discountTitle-${title}`}
                fontType="medium"
                style={styles.title}
              >
                {i18n.t(title)}
              </LegacyCorvantaText>
              <LegacyCorvantaText testID={`discountStation-${title}`} style={styles.details}>
                {i18n.t(store)} {!subTitle && reference}
              </LegacyCorvantaText>
            </View>
            <View style={badgeSize} />
          </View>
          {subTitle && (
            <View style={styles.conditions}>
              <View testID={`discountDash-${title}`} style={styles.dash} />
              <LegacyCorvantaText testID={`discountDescription-${title}`} style={styles.details}>
                {i18n.t(subTitle)} {reference}
              </LegacyCorvantaText>
            </View>
          )}
          <Badge discount={discount} />
        </View>
      </CardSection>
    </Card>
  );
}

function Badge({ discount }: DiscountProps) {
  const { title, discountAmount, discountAmountAlt } = discount;
  // An offer with neither an amount nor an alternative text gets no badge, though the row still
  // keeps the space free.
  if (!discountAmount && !discountAmountAlt) return null;
  // An amount is set large with a percent sign, so 10 reads "10%" at size 26. An alternative text
  // alone is set at size 10 without the sign, and gets more padding above it to sit lower in the
  // badge.
  return (
    <View style={[badgeSize, styles.badge, { paddingTop: discountAmount ? 2 : 6 }]}>
      <LegacyCorvantaText
        testID={`discountAmount-${title}`}
        fontType="medium"
        center
        style={[styles.badgeText, { fontSize: discountAmount ? 26 : 10 }]}
      >
        {discountAmountAlt ? i18n.t(discountAmountAlt) : discountAmount}
      </LegacyCorvantaText>
      {discountAmount && (
        <LegacyCorvantaText
          testID={`discountPercentage-${title}`}
          fontType="medium"
          style={styles.badgeText}
        >
          %
        </LegacyCorvantaText>
      )}
    </View>
  );
}

/**
 * Shared by the badge and its placeholder in the row, so that a change of size reaches both.
 */
const badgeSize = { width: 67, height: 40 };

const styles = StyleSheet.create({
  section: { paddingVertical: 4, alignItems: 'center' },
  card: {
    flex: 1,
    padding: 10,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 2px rgba(0, 0, 0, 0.35)',
  },
  shop: { flexDirection: 'row' },
  logo: {
    flex: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: 128,
    marginRight: 15,
  },
  logoImage: { width: '100%', maxWidth: 88, height: 56 },
  names: { flex: 3 },
  title: { fontSize: 16, color: COLOUR_TERTIARY },
  details: { fontSize: 14 },
  conditions: { marginHorizontal: 5 },
  dash: {
    marginVertical: 10,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#979797',
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    borderTopRightRadius: 4,
    borderBottomLeftRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLOUR_TERTIARY,
  },
  badgeText: { color: '#FFFFFF' },
});
