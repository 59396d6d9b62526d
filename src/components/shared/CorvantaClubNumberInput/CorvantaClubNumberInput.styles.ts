import { StyleSheet } from 'react-native';

import { styles as textInput } from '@/components/shared/CorvantaTextInput/CorvantaTextInput.styles';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

/** A field with a fixed prefix. Its box only shows focus. */
export const styles = StyleSheet.create({
  wrapper: textInput.wrapper,
  wrapperInput: textInput.wrapperInput,
  // As high as the prefix next to it, so that it is easy to touch.
  input: { ...textInput.input, height: undefined, alignSelf: 'stretch', paddingRight: 0 },
  hint: { fontSize: 14, marginTop: spaceTokens.xxs },
  /** The typed digits get a line of their own. */
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  inlinePrefixContainer: {
    overflow: 'hidden',
    justifyContent: 'center',
    borderTopLeftRadius: borderRadiusToken,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  beside: { borderRightWidth: 1, borderBottomLeftRadius: borderRadiusToken },
  above: { borderBottomWidth: 1, borderTopRightRadius: borderRadiusToken },
  inlinePrefix: { paddingVertical: spaceTokens.s, paddingHorizontal: spaceTokens.m },
});
