/*
 * Draws a box with a triangle on top that holds either the password rule or the grade. It judges
 * nothing itself: the caller passes both the grade and whether the rule is broken.
 */
import { StyleSheet, View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import {
  BACKGROUND_COLOUR_SUCCESS,
  BACKGROUND_COLOUR_WARNING,
  COLOUR_PRIMARY_LIGHT,
  TEXT_COLOUR_PRIMARY,
} from '@/components/legacy/theme';
import { i18n, uppercaseI18n } from '@/localisation';

import type { Indicator } from './strength';

/**
 * The `Record` type demands a colour for each grade. Weak and medium share one, so only the text
 * tells them apart.
 */
const gradeColours: Record<Indicator, string> = {
  weak: COLOUR_PRIMARY_LIGHT,
  medium: COLOUR_PRIMARY_LIGHT,
  strong: BACKGROUND_COLOUR_SUCCESS,
};

/** Shows the rule as long as the password breaks it, then how strong it is. */
export function StrengthBox({ grade, isBroken }: { grade: Indicator; isBroken: boolean }) {
  // A broken rule outweighs the grade: even `strong` gets the warning colour then. Triangle and
  // box use the same colour, so they look like one shape.
  const colour = isBroken ? BACKGROUND_COLOUR_WARNING : gradeColours[grade];
  return (
    <View>
      <View style={[styles.triangle, { borderBottomColor: colour }]} />
      <View style={[styles.box, { backgroundColor: colour }]}>
        <LegacyCorvantaText
          testID="passwordStengthGuideline"
          aria-live="polite"
          style={styles.text}
        >
          {isBroken ? i18n.t('common.feedback.passwordStrength') : <Grade grade={grade} />}
        </LegacyCorvantaText>
      </View>
    </View>
  );
}

/**
 * Drawn inside the box's text, so the bold grade continues the same line. The grade is part of the
 * translation key, as in `common.feedback.weak`, so a new grade needs a translation too.
 */
function Grade({ grade }: { grade: Indicator }) {
  return (
    <>
      {`${i18n.t('common.label.passwordStrength')} `}
      <LegacyCorvantaText fontType="bold">
        {uppercaseI18n(`common.feedback.${grade}`)}
      </LegacyCorvantaText>
    </>
  );
}

/**
 * The triangle has no size of its own and consists of borders. The coloured bottom border is 15
 * high, and the transparent sides of 10 each cut it to a point, which gives a base 20 wide.
 */
const styles = StyleSheet.create({
  triangle: {
    marginLeft: 15,
    width: 0,
    height: 0,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 15,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  box: { borderRadius: 5, padding: 10, marginBottom: 10 },
  text: { color: TEXT_COLOUR_PRIMARY },
});
