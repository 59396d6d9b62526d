/*
 * Draws a horizontal separator: a single line, or a text between two lines. `renderElements`
 * chooses the form and numbers the parts, and these numbers serve as React keys and also end the
 * test IDs of paired lines.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { FontType } from '@/components/legacy/LegacyCorvantaText';

type HrProps = {
  /** Shown between two lines. */
  text?: string;
  styles?: {
    text?: StyleProp<TextStyle>;
    container?: StyleProp<ViewStyle>;
    lineStyle?: StyleProp<ViewStyle>;
  };
  fontType?: FontType;
  testId?: string;
};

export class Hr extends Component<HrProps> {
  /**
   * An empty text counts as no text and gives the single line.
   */
  renderElements() {
    if (!this.props.text) return this.renderLine();
    return [this.renderLine(1), this.renderText(2), this.renderLine(3)];
  }

  /**
   * Only an undefined position is left out of the test ID. With the test ID 'signIn', position 1
   * gives 'orSeparatorLine-signIn-1' and a single line 'orSeparatorLine-signIn'. An empty test ID
   * is kept, so a single line without one ends in a hyphen.
   */
  renderLine(position?: number) {
    const { styles, testId = '' } = this.props;
    return (
      <View
        key={position}
        testID={['orSeparatorLine', testId, position].filter(part => part !== undefined).join('-')}
        style={[own.line, styles?.lineStyle]}
      />
    );
  }

  renderText(position: number) {
    const { text, styles, fontType, testId = '' } = this.props;
    return (
      <LegacyCorvantaText
        key={position}
        testID={`orSeparatorText-${testId}`}
        fontType={fontType}
        style={[own.text, styles?.text]}
      >
        {text}
      </LegacyCorvantaText>
    );
  }

  override render() {
    return <View style={[own.row, this.props.styles?.container]}>{this.renderElements()}</View>;
  }
}

/**
 * Both lines have `flex: 1` and share equally the width that the text leaves.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 8 },
  line: { flex: 1, height: 0.7, backgroundColor: '#FFFFFF' },
  text: { color: '#FFFFFF', textAlign: 'center', marginHorizontal: 15 },
});
