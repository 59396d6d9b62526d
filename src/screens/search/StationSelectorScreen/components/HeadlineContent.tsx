/*
 * Stacks up to four parts in a centred column and leaves out those without a prop. Each part has
 * its own render method, and the caller can adjust the wrapper and the text through style props,
 * which are applied after the defaults.
 */
import { PureComponent } from 'react';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyButton, LegacyCorvantaText } from '@/components/legacy';
import { spaceTokens } from '@/components/shared/tokens';

type HeadlineContentProps = {
  icon?: ImageSourcePropType;
  title?: string;
  subtitle?: string;
  /**
   * Takes precedence over customContent. An empty string counts as missing.
   */
  contentCopy?: string;
  /** Shown if there is no text. */
  customContent?: ReactNode;
  cta?: { label: string; onPress: () => void };
  styles?: { text?: StyleProp<TextStyle>; wrapper?: StyleProp<ViewStyle> };
};

/** A column with a picture, a headline, a text and a button. All are optional. */
export class HeadlineContent extends PureComponent<HeadlineContentProps> {
  /**
   * Returns a fragment, so that title and subtitle become direct children of the column and its
   * gap separates them too.
   */
  renderTitle() {
    const { title, subtitle } = this.props;
    return (
      <>
        {title && (
          <LegacyCorvantaText role="heading" fontType="medium" center style={own.title}>
            {title}
          </LegacyCorvantaText>
        )}
        {subtitle && (
          <LegacyCorvantaText fontType="medium" center>
            {subtitle}
          </LegacyCorvantaText>
        )}
      </>
    );
  }

  /**
   * Custom content is returned untouched: neither the default text style nor styles.text reaches
   * it.
   */
  renderContent() {
    const { contentCopy, customContent, styles } = this.props;
    if (!contentCopy) return customContent;
    // Later styles win one property at a time. With { paddingHorizontal: 0 } from the caller, the
    // padding goes and the font size of 16 stays.
    return (
      <LegacyCorvantaText center style={[own.text, styles?.text]}>
        {contentCopy}
      </LegacyCorvantaText>
    );
  }

  renderCTA() {
    const { cta } = this.props;
    if (!cta) return null;
    // The column centres its children, so this view stretches to give the button the full width.
    return (
      <View style={own.button}>
        <LegacyButton
          type="primary"
          size="medium"
          accessibilityLabel={cta.label}
          onPress={cta.onPress}
        >
          {cta.label}
        </LegacyButton>
      </View>
    );
  }

  override render() {
    const { icon, styles } = this.props;
    return (
      <View style={[own.wrapper, styles?.wrapper]}>
        {icon && <Image source={icon} style={own.icon} />}
        {this.renderTitle()}
        {this.renderContent()}
        {this.renderCTA()}
      </View>
    );
  }
}

/**
 * Named "own" to keep it apart from the styles prop. The gap lies only between parts that are
 * rendered, so an omitted one leaves no hole.
 */
const own = StyleSheet.create({
  wrapper: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: spaceTokens.m,
    marginHorizontal: spaceTokens.m,
    paddingVertical: spaceTokens.l,
  },
  icon: { width: 64, height: 64 },
  title: { fontSize: 24 },
  text: { fontSize: 16, paddingHorizontal: spaceTokens.m },
  button: { alignSelf: 'stretch' },
});
