/*
 * Draws the bar with the back button and the title, and over the title the notice that something
 * was copied. Two animated values from the parent drive it: `scroll` colours the whole bar, and
 * `noticeProgress` moves and fades the notice. The first is driven from JavaScript and the second
 * by the native driver, so they have to stay on separate animated views.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, textOnPicture } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { isAndroid, PLATFORM_VERSION } from '@/config/device';
import { LARGEST_BAR_SCALE, topBarSizes } from '@/core/navigation/frame/barStyles';
import { i18n } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';

import { HERO_IMAGE_HEIGHT } from './constants';

type NavBarProps = {
  title: string;
  onPress: () => void;
  /** How far the page has been scrolled. */
  scroll: Animated.Value;
  /** From 0 to 1. Missing while the notice is hidden. */
  noticeProgress?: Animated.Value;
};

/** A top bar over the page: transparent over the picture, navy over the text. */
export function NavBar({ title, onPress, scroll, noticeProgress }: NavBarProps) {
  // Used as padding, so the background also covers the area of the status bar while the row starts
  // below it.
  const { top } = useSafeAreaInsets();
  // For a height of 281 the change runs from 93.7 to 140.5. At 117.1, halfway, the navy rgb(0, 40,
  // 106) is mixed to rgba(0, 20, 53, 0.5). Clamping keeps the end colours outside that range.
  const backgroundColor = scroll.interpolate({
    inputRange: [HERO_IMAGE_HEIGHT / 3, HERO_IMAGE_HEIGHT / 2],
    outputRange: ['rgba(0, 0, 0, 0)', Colours.Core.CoreNavy],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View testID="hero-nav-bar" style={[styles.bar, { paddingTop: top, backgroundColor }]}>
      <View style={styles.row}>
        <Touchable
          testID="back-chevron"
          aria-label={i18n.t('common.goBack')}
          onPress={onPress}
          style={styles.back}
        >
          <Icon icon="chevronLeft" width={topBarSizes.icon} color={Colours.Greyscale.White} />
        </Touchable>
        <CorvantaText
          role="heading"
          variant="FunctionalHeadingXS"
          colour={Colours.Greyscale.White}
          textAlign="center"
          maxFontSizeMultiplier={LARGEST_BAR_SCALE}
          style={textOnPicture}
        >
          {title}
        </CorvantaText>
        {noticeProgress && <CopyNotice progress={noticeProgress} />}
      </View>
    </Animated.View>
  );
}

/**
 * Mounted only while the notice is shown. A second copy in that time restarts the animation on the
 * same mounted notice. The native driver supports opacity and transforms but not layout properties
 * such as height, so `progress` shouldn't drive those.
 */
const CopyNotice = ({ progress }: { progress: Animated.Value }) => {
  // Serves both as the visible text and as the announcement. The hook below is called in either
  // case, as hooks must be, and gets `undefined` where the system speaks.
  const text = i18n.t('common.copiedToClipboard');
  // Since version 13, Android says so itself.
  useAnnouncement(isAndroid && Number(PLATFORM_VERSION) >= 33 ? undefined : text);
  // Invisible for the first 40% of the way, so the notice isn't seen crossing the top edge. At 0.7
  // it is half opaque and 30 above its place.
  const opacity = progress.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 0, 1] });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] });
  return (
    <Animated.View role="alert" style={[styles.notice, { opacity, transform: [{ translateY }] }]}>
      <CorvantaText variant="BodyLBold" numberOfLines={1} adjustsFontSizeToFit>
        {text}
      </CorvantaText>
    </Animated.View>
  );
};

const { height, side, button } = topBarSizes;
/** On both sides of the title, which stays centred beside the button. */
const beside = side + button + side;

/**
 * `back` and `notice` set no `top`: the row's `justifyContent` centres absolute children
 * vertically as well.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 },
  row: { height, justifyContent: 'center', paddingHorizontal: beside },
  back: {
    position: 'absolute',
    left: side,
    // The shadow of the title reaches over it.
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: button,
    height: button,
    borderRadius: button / 2,
    backgroundColor: Colours.Core.CoreNavy,
  },
  notice: {
    position: 'absolute',
    // Covers the whole title.
    left: beside,
    right: beside,
    alignItems: 'center',
    justifyContent: 'center',
    height: button,
    borderRadius: button / 2,
    backgroundColor: Colours.Greyscale.MistGrey,
    pointerEvents: 'none',
  },
});
