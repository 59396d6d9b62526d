/*
 * Draws a card with a pressable header row and a body that folds away. One boolean, `collapsed`,
 * drives everything: a press flips it, and the expanded state for screen readers, the chevron's
 * direction and the folding body all follow from it. The caller chooses only the starting state
 * and isn't told about later changes.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Collapsible } from '@/components/shared/Collapsible';
import { ringInside } from '@/components/shared/focusRing';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';

export type AccordionProps = {
  testId?: string;
  /**
   * Without a header the row still shows its chevron and can still be pressed.
   */
  header?: ReactNode;
  children?: ReactNode;
  openByDefault?: boolean;
  /** Leaves a gap between header and body, through which the background shows as a line. */
  showDivider?: boolean;
  /**
   * Painted behind the header and the body, but not behind the gap between them.
   */
  backgroundColour?: string;
};

const CHEVRON_SIZE = 18;

/** A card whose header opens and closes the body below it. */
export function Accordion({
  testId,
  header,
  children,
  openByDefault = false,
  showDivider = false,
  backgroundColour = Colours.Greyscale.White,
}: AccordionProps) {
  // `openByDefault` is read on the first render only. Changing it later neither opens nor closes
  // the card.
  const [collapsed, setCollapsed] = useState(!openByDefault);
  // Header and body share padding and colour, so they look like one surface when open. The divider
  // lies inside the folding part and disappears with it.
  const surface = [styles.surface, { backgroundColor: backgroundColour }];

  return (
    <View testID={testId ? `accordion-${testId}` : 'accordion'} style={styles.card}>
      <Touchable
        {...ringInside}
        aria-expanded={!collapsed}
        pressedOpacity={CARD_PRESSED_OPACITY}
        onPress={() => setCollapsed(!collapsed)}
        style={[surface, styles.row]}
      >
        {header && <View style={styles.header}>{header}</View>}
        <View style={styles.chevron}>
          <Icon
            icon={collapsed ? 'chevronDown' : 'chevronUp'}
            width={CHEVRON_SIZE}
            height={CHEVRON_SIZE}
          />
        </View>
      </Touchable>
      <Collapsible collapsed={collapsed}>
        {showDivider && <View style={styles.divider} />}
        <View style={surface}>{children}</View>
      </Collapsible>
    </View>
  );
}

/**
 * The card clips its content to get round corners, so anything drawn beyond its edge is cut off.
 * The chevron's automatic margin keeps it on the right even when there is no header to fill the
 * row.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  surface: { padding: spaceTokens.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  header: { flex: 1, marginRight: spaceTokens.m },
  chevron: { marginLeft: 'auto', paddingLeft: spaceTokens.m },
  divider: { height: 3 },
});
