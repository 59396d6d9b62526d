import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Accordion } from '@/components/shared/Accordion';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';

type ContentProps = { name: string; openByDefault?: boolean; children: ReactNode };

/** One section of the gallery. */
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
  // Shows through as the line below an open section's name.
  ground: { borderRadius: 8, backgroundColor: Colours.Greyscale.SilverGrey },
});
