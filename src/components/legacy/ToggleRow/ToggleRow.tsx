/*
 * Draws a card with a title above a subtitle and a switch at the end of the row. It keeps no state
 * of its own: the switch gets `value` and `onValueChange` from the owner, who has to pass the new
 * value back for the row to show it.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Card } from '@/components/legacy/Card';
import { CardSection } from '@/components/legacy/CardSection';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import {
  FONT_SIZE_DEFAULT,
  TEXT_COLOUR_PRIMARY,
  TEXT_COLOUR_SECONDARY,
} from '@/components/legacy/theme';
import { Switch } from '@/components/shared/Switch';

type ToggleRowProps = {
  title: string;
  subtitle: string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /**
   * Each entry follows the row's own style for the same part and so overrides it. The colour for a
   * disabled row comes later still, so it also wins over `titleText` and `subtitleText`.
   */
  styles?: {
    card?: StyleProp<ViewStyle>;
    cardSection?: StyleProp<ViewStyle>;
    textWrap?: StyleProp<ViewStyle>;
    switch?: StyleProp<ViewStyle>;
    titleText?: StyleProp<TextStyle>;
    subtitleText?: StyleProp<TextStyle>;
  };
};

export function ToggleRow({
  title,
  subtitle,
  value = false,
  onValueChange,
  disabled = false,
  styles = {},
}: ToggleRowProps) {
  // The title doubles as the switch's label, since the visible text lies outside the switch.
  return (
    <Card styles={[own.card, styles.card]}>
      <CardSection styles={[own.section, styles.cardSection]}>
        <View style={[own.words, styles.textWrap]}>
          <LegacyCorvantaText style={[own.title, styles.titleText, disabled && own.disabled]}>
            {title}
          </LegacyCorvantaText>
          <LegacyCorvantaText style={[own.subtitle, styles.subtitleText, disabled && own.disabled]}>
            {subtitle}
          </LegacyCorvantaText>
        </View>
        <Switch
          aria-label={title}
          value={value}
          onValueChange={onValueChange}
          disabled={disabled}
          style={[own.switch, styles.switch]}
        />
      </CardSection>
    </Card>
  );
}

/**
 * `words` takes the width that the switch leaves, less a margin of 51. `disabled` gives the title
 * the subtitle's colour; on the subtitle it changes something only if `subtitleText` has set
 * another colour.
 */
const own = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', paddingTop: 14, paddingBottom: 14 },
  section: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, flexDirection: 'column', marginRight: 51 },
  title: { fontSize: FONT_SIZE_DEFAULT, color: TEXT_COLOUR_PRIMARY },
  subtitle: { fontSize: FONT_SIZE_DEFAULT - 2, color: TEXT_COLOUR_SECONDARY },
  disabled: { color: TEXT_COLOUR_SECONDARY },
  switch: { marginLeft: 'auto' },
});
