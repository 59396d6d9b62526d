import { StyleSheet } from 'react-native';

import { styles as textInput } from '@/components/shared/CorvantaTextInput/CorvantaTextInput.styles';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

/** The look of a field with a fixed beginning. Its box shows focus and nothing else. */
export const styles = StyleSheet.create({
  Wrapper: textInput.Wrapper,
  WrapperInput: textInput.WrapperInput,
  // As high as the beginning beside it, so that a finger finds it.
  Input: { ...textInput.Input, height: undefined, alignSelf: 'stretch', paddingRight: 0 },
  Hint: { fontSize: 14, marginTop: spaceTokens.xxs },
  InlinePrefixContainer: {
    overflow: 'hidden',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderTopLeftRadius: borderRadiusToken,
    borderBottomLeftRadius: borderRadiusToken,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  InlinePrefix: { paddingVertical: spaceTokens.s, paddingHorizontal: spaceTokens.m },
});
