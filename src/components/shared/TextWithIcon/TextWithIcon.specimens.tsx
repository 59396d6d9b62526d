/*
 * Gives named example states of the line of text with an icon, each as a function that renders it.
 * One stacks six colours, one sets a navy ground of its own, and the others vary the icon's side
 * and the length of the text.
 */
import { View } from 'react-native';

import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { TextWithIcon } from './TextWithIcon';

export const specimens: Specimens = {
  'in every colour for light ground': {
    // `as const` keeps the names as literal types; a plain array would widen them to `string`,
    // which `colourVariant` doesn't accept.
    Draw: () => (
      <View style={{ gap: spaceTokens.xs }}>
        {(['black', 'blue', 'grey', 'red', 'green', 'navy'] as const).map(colour => (
          <TextWithIcon key={colour} colourVariant={colour} icon="information">
            {colour}
          </TextWithIcon>
        ))}
      </View>
    ),
  },
  'on navy': {
    ground: Colours.Core.CoreNavy,
    Draw: () => (
      <TextWithIcon colourVariant="cream" icon="user" active onPress={() => {}}>
        Create an account
      </TextWithIcon>
    ),
  },
  'icon after the text': {
    Draw: () => (
      <TextWithIcon colourVariant="blue" icon="arrowRight" iconPosition="right" onPress={() => {}}>
        Find your booking
      </TextWithIcon>
    ),
  },
  'long German text': {
    // Long enough to wrap on a narrow screen, which shows the text shrinking beside its icon.
    Draw: () => (
      <TextWithIcon colourVariant="red" icon="exclamation" textVariant="BodyMCollapsed">
        Bitte geben Sie die Mitgliedsnummer ohne Leerzeichen und Bindestriche ein
      </TextWithIcon>
    ),
  },
};
