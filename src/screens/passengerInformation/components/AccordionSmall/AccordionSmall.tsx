/*
 * Renders a panel with a short text, a pressable line and a body that the line opens and closes. A
 * single local flag drives the direction of the chevron, the state announced to screen readers and
 * the `Collapsible` around the children, so the three can't disagree.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Collapsible } from '@/components/shared/Collapsible';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

const { BlueShade20 } = Colours.Shades;

type AccordionSmallProps = { title: string; actionText: string; children: ReactNode };

/** A short text on a grey panel, and a link that opens the longer one below it. */
export function AccordionSmall({ title, actionText, children }: AccordionSmallProps) {
  // The body starts closed whenever the component mounts, and the parent has no prop to open it or
  // to learn that it was opened.
  const [collapsed, setCollapsed] = useState(true);
  return (
    <View style={styles.panel}>
      <CorvantaText variant="BodyShortM" margin={spaceTokens.xs}>
        {title}
      </CorvantaText>
      <Touchable
        aria-label={actionText}
        aria-expanded={!collapsed}
        hitSlop={10}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.action}
      >
        <CorvantaText variant="BodyShortBoldM" colour={BlueShade20} style={styles.actionText}>
          {actionText}
        </CorvantaText>
        <Icon
          icon={collapsed ? 'chevronDown' : 'chevronUp'}
          width={16}
          height={16}
          color={BlueShade20}
        />
      </Touchable>
      <Collapsible collapsed={collapsed}>
        <View style={styles.body}>{children}</View>
      </Collapsible>
    </View>
  );
}

/**
 * `flexShrink` lets a long action text wrap, so that the chevron beside it stays inside the panel.
 */
const styles = StyleSheet.create({
  panel: {
    padding: spaceTokens.m,
    borderRadius: borderRadiusToken,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  action: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  actionText: { flexShrink: 1, marginRight: spaceTokens.xs },
  body: { paddingTop: spaceTokens.m },
});
