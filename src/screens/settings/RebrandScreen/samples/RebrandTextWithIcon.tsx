/*
 * Shows text beside an icon in several colour variants, then with the active flag, which the
 * sample texts describe as an underline, and last with its own icon size and text variant.
 */
import { StyleSheet, View } from 'react-native';

import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/**
 * Cream and white sit on coloured panels so that they stand out from the background. The panels
 * share their padding, while each sets its background inline.
 */
export const RebrandTextWithIcon = () => (
  <>
    <TextWithIcon icon="tickets">Default</TextWithIcon>
    <TextWithIcon icon="tick" colourVariant="blue">
      Blue variant
    </TextWithIcon>
    <View style={[styles.panel, { backgroundColor: Colours.Core.SecondaryPlum }]}>
      <TextWithIcon icon="edit" colourVariant="cream">
        Cream variant
      </TextWithIcon>
    </View>
    <View style={[styles.panel, { backgroundColor: Colours.Core.CoreBlue }]}>
      <TextWithIcon icon="location" colourVariant="white">
        White variant
      </TextWithIcon>
    </View>
    <TextWithIcon icon="tick" active>
      With underline
    </TextWithIcon>
    <TextWithIcon icon="tickets" colourVariant="blue" active>
      With underline & variant
    </TextWithIcon>
    <TextWithIcon icon="bin" colourVariant="black" active iconSize={24} textVariant="BodyLBold">
      With text variant & size
    </TextWithIcon>
  </>
);

const styles = StyleSheet.create({ panel: { padding: spaceTokens.xs } });
