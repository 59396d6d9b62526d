/*
 * Shows a string with inline links and an optional icon after it. `getTextRuns` splits the string
 * on each render, runs without a target stay plain text, and the others become links whose presses
 * go through `handleLink`.
 */
import { Component } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { InlineLink } from '@/components/shared/InlineLink';
import { openExternalLink } from '@/core/services/links';

import { getTextRuns } from './links';

type HyperlinkTextProps = {
  /** Write links as `[label](target)`. */
  string: string;
  /** Replaces the default styles, including the underline of links. */
  styles?: {
    base?: StyleProp<TextStyle>;
    hyperlink?: StyleProp<TextStyle>;
    icon?: StyleProp<ViewStyle>;
  };
  /** Called with targets that aren't web addresses. */
  onPress?: (target: string) => void;
  testID?: string;
  /** Shown after the text. */
  icon?: ImageSourcePropType;
};

/**
 * Used only if the caller passes no `styles` at all. The two are not merged, so `{ base }` alone
 * also drops the icon's margin.
 */
const ownStyles: NonNullable<HyperlinkTextProps['styles']> = {
  hyperlink: { textDecorationLine: 'underline' },
  icon: { marginLeft: 5 },
};

export class HyperlinkText extends Component<HyperlinkTextProps> {
  /**
   * Looks for 'http' anywhere in the target, so an app address that carries a web address as a
   * parameter opens externally too.
   */
  handleLink(label: string, target: string) {
    if (target.includes('http')) openExternalLink(label, target);
    else this.props.onPress?.(target);
  }

  /**
   * `base` is applied to the whole text and again to each link, before `hyperlink`, which can
   * therefore override it.
   */
  override render() {
    const { string, styles = ownStyles, testID, icon } = this.props;
    return (
      <LegacyCorvantaText testID={testID} style={styles.base}>
        {getTextRuns(string).map(({ text, target }, index) =>
          target === undefined ? (
            text
          ) : (
            <InlineLink key={index} onPress={() => this.handleLink(text, target)}>
              <LegacyCorvantaText testID="hyperlink" style={[styles.base, styles.hyperlink]}>
                {text}
              </LegacyCorvantaText>
            </InlineLink>
          ),
        )}
        {icon && (
          <View style={styles.icon}>
            <Image source={icon} />
          </View>
        )}
      </LegacyCorvantaText>
    );
  }
}
