/*
 * Draws the resting state of a dropdown: one line of text with a chevron at the right. It takes no
 * presses and knows nothing of items or errors; the caller passes the text, its colour and the
 * look of the box.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { FontFiles } from '@/assets/fonts/families';
import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';

const { Charcoal, SteelGrey } = Colours.Greyscale;

type ClosedFieldProps = {
  text: string;
  /**
   * Charcoal applies if this is left undefined, which is how the caller asks for the normal
   * colour.
   */
  textColour?: string;
  isDisabled: boolean;
  style: StyleProp<ViewStyle>;
};

/** The field of a closed dropdown. */
export function ClosedField({ text, textColour = Charcoal, isDisabled, style }: ClosedFieldProps) {
  return (
    <View style={[styles.field, style]}>
      <PlainText numberOfLines={1} style={[styles.text, { color: textColour }]}>
        {text}
      </PlainText>
      <View style={styles.chevron}>
        <Icon icon="chevronDown" width={16} color={isDisabled ? SteelGrey : Charcoal} />
      </View>
    </View>
  );
}

/**
 * The chevron lies over the field and takes no room of its own, so the wide right padding keeps a
 * long text from running beneath it. Stretched from top to bottom, it stays centred at any height
 * of the field.
 */
const styles = StyleSheet.create({
  field: {
    justifyContent: 'center',
    paddingVertical: spaceTokens.s,
    paddingLeft: spaceTokens.m,
    paddingRight: spaceTokens.xxl,
  },
  /** Keeps its height when it is empty. */
  text: {
    minHeight: 24,
    fontFamily: FontFiles.ABCSocialRegular,
    fontSize: 16,
    lineHeight: 24,
  },
  chevron: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: spaceTokens.m,
    justifyContent: 'center',
  },
});
