import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Accordion } from '@/components/shared/Accordion';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';

type ContentProps = { name: string; openByDefault?: boolean; children: ReactNode };

/** A section of the gallery. */
export const Content = ({ name, openByDefault, children }: ContentProps) => (
  <View style={styles.ground}>
    <Accordion
      showDivider
      openByDefault={openByDefault}
      header={
        <CorvantaText variant="FunctionalHeadingS" margin={0}>
          {name}
        </CorvantaText>
      }
    >
      {children}
    </Accordion>
  </View>
);

const styles = StyleSheet.create({
  // The background is visible as a line below the name of an open section.
  ground: { borderRadius: 8, backgroundColor: Colours.Greyscale.SilverGrey },
});
