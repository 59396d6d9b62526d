/*
 * Draws one row of a settings list: an optional icon, a title with an optional subtitle, and an
 * optional icon on the right. The whole row is one pressable element, labelled with the title.
 * During a sign-in or sign-out, the row for that action is drawn as a spinner instead.
 */
import { Image, StyleSheet, View } from 'react-native';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

import { Card } from '@/components/legacy/Card';
import { CardSection } from '@/components/legacy/CardSection';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { Spinner } from '@/components/legacy/Spinner';
import { FONT_PRIMARY_REGULAR, TEXT_COLOUR_GREY_LIGHT } from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';
import { describeSelected } from '@/platform/roles';

type SettingsRowProps = {
  title: string;
  onPress: () => void;
  subTitle?: string;
  /**
   * Drawn at 20 by 20 unless `styles.iconLeft` says otherwise. The right icon is given no size
   * here.
   */
  iconLeft?: ImageSourcePropType;
  iconRight?: ImageSourcePropType;
  isSelected?: boolean;
  /** Whether a sign-in or sign-out is in progress. */
  authenticating?: boolean;
  /**
   * Decides whether the row can turn into a spinner, and is part of the test IDs. Without it they
   * end in "null", as in `setting-null`, so rows that tests must tell apart need one.
   */
  id?: string | null;
  /**
   * Each style is applied after the row's own style for that part, so it can override single
   * properties and leave the others.
   */
  styles?: {
    card?: StyleProp<ViewStyle>;
    cardSection?: StyleProp<ViewStyle>;
    iconLeftWrap?: StyleProp<ViewStyle>;
    iconLeft?: StyleProp<ImageStyle>;
    textWrap?: StyleProp<ViewStyle>;
    titleText?: StyleProp<TextStyle>;
    subTitleText?: StyleProp<TextStyle>;
    iconRightWrap?: StyleProp<ViewStyle>;
  };
};

/**
 * The empty default for `styles` lets the code below read its parts without checking for
 * undefined.
 */
export function SettingsRow({
  title,
  onPress,
  subTitle,
  iconLeft,
  iconRight,
  isSelected = false,
  authenticating = false,
  id = null,
  styles = {},
}: SettingsRowProps) {
  // Both conditions are needed: the other rows of the list stay usable while `authenticating` is
  // set. The spinner isn't wrapped in a `Touchable`, so the action can't be started a second time
  // from this row.
  if (authenticating && (id === 'login' || id === 'logout')) {
    return (
      <Card>
        <CardSection>
          <Spinner size="small" styles={own.spinner} />
        </CardSection>
      </Card>
    );
  }
  // The left side is left out if it has no icon, and the words move to the edge. The right side is
  // always there, so titles have the same width with or without an arrow.
  return (
    <Touchable
      testID={`setting-${id}`}
      aria-label={title}
      {...describeSelected(isSelected)}
      onPress={onPress}
    >
      <Card styles={[own.card, styles.card]}>
        <CardSection styles={[own.section, styles.cardSection]}>
          {iconLeft && (
            <View style={[own.side, styles.iconLeftWrap]}>
              <Image
                testID={`settingImage-${id}`}
                source={iconLeft}
                style={[own.icon, styles.iconLeft]}
              />
            </View>
          )}
          <View style={[own.words, styles.textWrap]}>
            <LegacyCorvantaText testID={`settingTitle-${id}`} style={styles.titleText}>
              {title}
            </LegacyCorvantaText>
            {subTitle && (
              <LegacyCorvantaText
                testID={`settingSubTitle-${id}`}
                style={[own.subTitle, styles.subTitleText]}
              >
                {subTitle}
              </LegacyCorvantaText>
            )}
          </View>
          <View style={[own.side, own.right, styles.iconRightWrap]}>
            {iconRight && <Image testID={`settingArrows-${id}`} source={iconRight} />}
          </View>
        </CardSection>
      </Card>
    </Touchable>
  );
}

/**
 * The `flex` numbers share out the width. With both sides present the words get 10 of 12 parts,
 * and without a left icon 10 of 11.
 */
const own = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', paddingTop: 14, paddingBottom: 14 },
  section: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1 },
  right: { alignItems: 'flex-end' },
  icon: { width: 20, height: 20 },
  words: { flex: 10 },
  subTitle: {
    fontSize: 14,
    fontFamily: FONT_PRIMARY_REGULAR,
    paddingLeft: 10,
    color: TEXT_COLOUR_GREY_LIGHT,
  },
  spinner: { paddingVertical: 0, justifyContent: 'flex-start' },
});
