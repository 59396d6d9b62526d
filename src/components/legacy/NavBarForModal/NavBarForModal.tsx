import { Animated, Image, StyleSheet } from 'react-native';

import iconCross from '@/assets/iconCross.png';
import { COLOUR_PRIMARY } from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';
import { isIOS } from '@/config/device';
import { dismissModal } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';
import { spokenAs } from '@/platform/roles';

type NavBarForModalProps = {
  /** The id of the modal that the close button dismisses. */
  componentId: string;
  /** How far the content has scrolled. */
  scrollYPosition: Animated.Value;
};

/** The scroll offset at which the bar is fully opaque. */
const WHOLE_AT = 44;

/** A top bar with a close button, to be placed over a page. */
export function NavBarForModal({ componentId, scrollYPosition }: NavBarForModalProps) {
  const follow = (first: number, last: number) =>
    scrollYPosition.interpolate({
      inputRange: [0, WHOLE_AT],
      outputRange: [first, last],
      extrapolate: 'clamp',
    });
  // iPhones set the shadow by its opacity, Android phones by elevation.
  const shadow = isIOS ? { shadowOpacity: follow(0.3, 0) } : { elevation: follow(20, 0) };

  return (
    <>
      <Animated.View testID="modalBar" style={[styles.bar, { opacity: follow(0, 1) }]} />
      <Touchable
        testID="crossButton"
        {...spokenAs.imageButton}
        aria-label={i18n.t('feedback.accessibilityLabel.close')}
        onPress={() => void dismissModal(componentId)}
        style={styles.cross}
      >
        <Animated.View testID="crossShadow" style={[styles.shadow, shadow]}>
          <Image source={iconCross} />
        </Animated.View>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 88,
    backgroundColor: COLOUR_PRIMARY,
  },
  cross: { position: 'absolute', top: 44, right: 15 },
  shadow: {
    backgroundColor: 'transparent',
    shadowColor: '#000',
    shadowRadius: 10,
    shadowOffset: { width: 0, height: 0 },
  },
});
