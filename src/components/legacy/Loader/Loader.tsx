/*
 * Fills its parent with a coloured page and a star that keeps turning while something loads.
 * Mounting starts an endless animation of one shared value, which the star receives as its
 * progress, and unmounting stops it.
 */
import { Component } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { BACKGROUND_COLOUR_PRIMARY_DARK } from '@/components/legacy/theme';
import { TurningStar } from '@/components/legacy/TurningStar';
import { i18n } from '@/localisation';

type LoaderProps = { colour?: string };

export class Loader extends Component<LoaderProps, { progress: Animated.Value }> {
  /**
   * Created once per instance and never replaced. The animation moves the value itself, so turning
   * needs no new render.
   */
  override state = { progress: new Animated.Value(0) };

  /**
   * Kept so that unmounting can stop the loop, which would otherwise have no end. It is unset
   * until the component has mounted.
   */
  private cycle?: Animated.CompositeAnimation;

  override componentDidMount() {
    this.cycleAnimation();
  }

  override componentWillUnmount() {
    this.cycle?.stop();
  }

  cycleAnimation() {
    const turn = Animated.timing(this.state.progress, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: true,
      // Lists draw further rows only when no interaction is running, and this animation may never
      // end.
      isInteraction: false,
    });
    // The loop sets the value back to 0 before each turn. With linear easing the speed is the same
    // on both sides of that jump, so the star doesn't falter between turns.
    this.cycle = Animated.loop(turn);
    this.cycle.start();
  }

  override render() {
    const { colour = BACKGROUND_COLOUR_PRIMARY_DARK } = this.props;
    return (
      <View
        testID="loader"
        accessible
        role="progressbar"
        aria-label={i18n.t('common.loading')}
        style={[styles.page, { backgroundColor: colour }]}
      >
        <TurningStar progress={this.state.progress} size={122} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { height: '100%', alignItems: 'center', justifyContent: 'center' },
});
