/*
 * Draws the bar at the top of a screen, with a back button and left buttons on one side, a title
 * and subtitle in the middle, and right buttons on the other side. Each side reports its width
 * after layout, and the title is then placed by those widths, so a change in the buttons can cause
 * a second drawing. The back button pops the screen directly, while the configured buttons only
 * emit an event with the ids of screen and button.
 */
import { createElement, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import headerBack from '@/assets/icons/headerBack.png';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

import { emit } from '../events';
import { pop } from '../navigator';
import { getComponent } from '../openScreens';
import type { OpenScreen } from '../openScreens';
import type { ScreenOptions, TopBarButton } from '../screenOptions';
import { overNextPart, topBarSizes } from './barStyles';
import { FrameText } from './FrameText';

/** The spoken labels of buttons that show only an icon, by the button's id. */
const SPOKEN_LABELS: Record<string, TranslationKey> = {
  back: 'common.goBack',
  close: 'common.close',
  dismiss: 'common.close',
};

interface ButtonProps {
  label: string;
  text?: string;
  /**
   * Wins over the text, which is then not drawn.
   */
  icon?: ImageSourcePropType;
  colour?: string;
  font?: string;
  testID?: string;
  onPress: () => void;
}

const BarButton = ({ label, text, icon, colour, font, testID, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    testID={testID}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    {icon ? (
      <Image source={icon} tintColor={colour} resizeMode="contain" style={styles.icon} />
    ) : (
      <FrameText text={text} colour={colour} font={font} style={styles.buttonText} />
    )}
  </Pressable>
);

/**
 * The button's own text comes first, even when only its icon is drawn. Without text, "close" gives
 * the translation of common.close, and an id that isn't in the table is spoken as it stands.
 */
const getLabel = ({ id, text }: TopBarButton) => {
  const key = SPOKEN_LABELS[id];
  return text ?? (key ? i18n.t(key) : id);
};

interface Props {
  screen: OpenScreen;
  topBar: NonNullable<ScreenOptions['topBar']>;
  /**
   * Decided by the caller. The options supply only the icon and colour of the back button.
   */
  hasBackButton: boolean;
}

export const TopBar = ({ screen, topBar, hasBackButton }: Props) => {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Starts at the least width a side can have, until the layout reports the real one.
  const [sideWidths, setSideWidths] = useState({
    left: topBarSizes.button,
    right: topBarSizes.button,
  });
  // Returning the same object for an unchanged width keeps a layout report from causing another
  // drawing. The update builds on the latest widths, so reports from both sides don't overwrite
  // each other.
  const setSideWidth = (side: 'left' | 'right', width: number) =>
    setSideWidths(widths => (widths[side] === width ? widths : { ...widths, [side]: width }));
  const { title, subtitle, backButton, leftButtons = [], rightButtons = [] } = topBar;
  // Also the fallback for the subtitle, the back button and the other buttons.
  const titleColour = title?.colour ?? DEFAULT_COLOUR;

  // Centred in the bar, in two lines beside a wide button, unless that leaves too little room.
  const widest = Math.max(sideWidths.left, sideWidths.right);
  // In a window 360 wide with sides of 44 and 100, 160 remain, so the title is centred. With 44
  // and 140 only 80 would remain, so it fills the space between the sides instead.
  const isCentred = width - 2 * widest >= NARROWEST_TITLE;
  const titleSides = isCentred ? { left: widest, right: widest } : sideWidths;

  // The id serves as the key too, so it must be unique among the buttons of one side.
  const drawButton = (button: TopBarButton) => (
    <BarButton
      key={button.id}
      label={getLabel(button)}
      text={button.text}
      icon={button.icon}
      colour={button.colour ?? titleColour}
      font={title?.font}
      testID={button.testID}
      onPress={() =>
        emit('navigationButtonPressed', { componentId: screen.id, buttonId: button.id })
      }
    />
  );

  // The inset is padding, so the bar's background also fills the area above the buttons. A title
  // component replaces only the title's text, and a subtitle still appears below it.
  return (
    <View style={[overNextPart, { paddingTop: insets.top, backgroundColor: topBar.background }]}>
      <View style={styles.bar}>
        <View
          style={styles.side}
          onLayout={({ nativeEvent: { layout } }) => setSideWidth('left', layout.width)}
        >
          {hasBackButton && (
            <BarButton
              label={i18n.t('common.goBack')}
              icon={backButton?.icon ?? headerBack}
              colour={backButton?.colour ?? titleColour}
              testID="back-button"
              onPress={() => void pop(screen.id)}
            />
          )}
          {leftButtons.map(drawButton)}
        </View>
        <View style={[styles.titles, titleSides]}>
          {title?.component
            ? createElement(getComponent(title.component))
            : !!title?.text && (
                <FrameText
                  {...title}
                  role="heading"
                  colour={titleColour}
                  numberOfLines={subtitle?.text ? 1 : 2}
                  style={styles.title}
                />
              )}
          {!!subtitle?.text && (
            <FrameText
              font={title?.font}
              size={13}
              colour={titleColour}
              {...subtitle}
              numberOfLines={1}
              style={styles.title}
            />
          )}
        </View>
        <View
          style={styles.side}
          onLayout={({ nativeEvent: { layout } }) => setSideWidth('right', layout.width)}
        >
          {rightButtons.map(drawButton)}
        </View>
      </View>
    </View>
  );
};

/** Enough for a short word, as two lines of a title have. */
const NARROWEST_TITLE = 88;
const DEFAULT_COLOUR = '#FFFFFF';

/**
 * The titles are positioned absolutely and so ignore the bar's padding. Their margin of the same
 * size makes up for it, since the side widths are measured inside that padding.
 */
const styles = StyleSheet.create({
  bar: {
    height: topBarSizes.height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: topBarSizes.side,
  },
  side: { flexDirection: 'row', minWidth: topBarSizes.button },
  button: {
    minWidth: topBarSizes.button,
    height: topBarSizes.button,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  buttonText: { paddingLeft: 4, paddingRight: 12 },
  icon: { width: topBarSizes.icon, height: topBarSizes.icon },
  titles: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    marginHorizontal: topBarSizes.side,
  },
  title: { textAlign: 'center' },
});
