import { StyleSheet } from 'react-native';

import { styles as textInput } from '@/components/shared/CorvantaTextInput/CorvantaTextInput.styles';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

/** The look of a field with a fixed beginning. Its box shows focus and nothing else. */
export const styles = StyleSheet.create({
  wrapper: textInput.wrapper,
  wrapperInput: textInput.wrapperInput,
  // As high as the beginning beside it, so that a finger finds it.
  input: { ...textInput.input, height: undefined, alignSelf: 'stretch', paddingRight: 0 },
  hint: { fontSize: 14, marginTop: spaceTokens.xxs },
  inlinePrefixContainer: {
    overflow: 'hidden',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderTopLeftRadius: borderRadiusToken,
    borderBottomLeftRadius: borderRadiusToken,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  inlinePrefix: { paddingVertical: spaceTokens.s, paddingHorizontal: spaceTokens.m },
});
