/*
 * Draws a labelled bar with an animated on/off switch. A press flips the switch's own state, tells
 * the parent at once and then moves the knob and the track's colour to match. Both animated values
 * live in the state but are never replaced: the animations change them in place.
 */
import { Component } from 'react';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { BACKGROUND_COLOUR_TABLE_HEADER_LIGHT } from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';
import { spokenAs } from '@/platform/roles';

type CorvantaSwitchProps = {
  /** The initial state. After that the switch keeps its own. */
  isOn?: boolean;
  /**
   * Receives the new position at each press, without waiting for the animation.
   */
  onSwitchChange: (isOn: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  accessibilityLabel: string;
};

type CorvantaSwitchState = {
  isOn: boolean;
  /** The knob's distance from the left edge. */
  transformValue: Animated.Value;
  /**
   * A plain number between -90 and 90, which `renderSwitch` turns into a colour.
   */
  backgroundColor: Animated.Value;
};

/**
 * Leaves the same gap at both ends: the track is 72 wide and the knob 18, so 72 - 18 - 5 = 49.
 */
const getKnobPlace = (isOn: boolean) => (isOn ? 49 : 5);

export class CorvantaSwitch extends Component<CorvantaSwitchProps, CorvantaSwitchState> {
  /**
   * The props are read only here, so the knob and the colour start in the right place without
   * moving. A later change of `isOn` from the parent has no effect; a new `key` would be needed to
   * start again.
   */
  override state: CorvantaSwitchState = {
    isOn: this.props.isOn ?? false,
    transformValue: new Animated.Value(getKnobPlace(this.props.isOn ?? false)),
    backgroundColor: new Animated.Value(this.props.isOn ? 90 : -90),
  };

  /**
   * The new position is worked out once and used for both the state and the parent. The animations
   * start in the callback of `setState`, as they read the position from the state and would
   * otherwise move to the old one.
   */
  handleSwitchChanged = () => {
    const isOn = !this.state.isOn;
    this.setState({ isOn }, this.startGroupAnimations);
    this.props.onSwitchChange(isOn);
  };

  /**
   * The native driver is off because it cannot animate `left` or a background colour. On the
   * colour scale a target of 75 is 165 of 180 steps, about 92% of the way to the green end.
   */
  startGroupAnimations = () => {
    const { isOn, transformValue, backgroundColor } = this.state;
    Animated.parallel([
      Animated.spring(transformValue, { toValue: getKnobPlace(isOn), useNativeDriver: false }),
      Animated.timing(backgroundColor, {
        toValue: isOn ? 75 : -75,
        duration: 150,
        useNativeDriver: false,
      }),
    ]).start();
  };

  renderSwitch() {
    const { isOn, transformValue, backgroundColor } = this.state;
    // Mixes the two colours in proportion: -90 gives the first, 90 the second and 0 the middle
    // between them.
    const colour = backgroundColor.interpolate({
      inputRange: [-90, 90],
      outputRange: ['#0b7280', '#77ca64'],
    });
    // `pressedOpacity` is 1, so the switch does not fade under the finger; the moving knob is the
    // answer to the press.
    return (
      <Touchable
        {...spokenAs.adjustable}
        aria-label={this.props.accessibilityLabel}
        aria-checked={isOn}
        pressedOpacity={1}
        onPress={this.handleSwitchChanged}
      >
        <Animated.View testID="switchTrack" style={[styles.track, { backgroundColor: colour }]}>
          <View style={[styles.half, styles.on]}>
            {isOn && (
              <LegacyCorvantaText fontType="medium" style={styles.word}>
                ON
              </LegacyCorvantaText>
            )}
          </View>
          <View style={[styles.half, styles.off]}>
            {!isOn && (
              <LegacyCorvantaText fontType="medium" style={styles.word}>
                OFF
              </LegacyCorvantaText>
            )}
          </View>
          <Animated.View testID="switchKnob" style={[styles.knob, { left: transformValue }]} />
        </Animated.View>
      </Touchable>
    );
  }

  override render() {
    const { containerStyle, children } = this.props;
    return (
      <View style={[styles.bar, containerStyle]}>
        <LegacyCorvantaText style={styles.label}>{children}</LegacyCorvantaText>
        {this.renderSwitch()}
      </View>
    );
  }
}

/**
 * Both halves of the track are drawn even when one is empty, so each word stays on its side: ON on
 * the left while the knob is on the right, OFF the other way round. The knob is centred by its
 * `top`: (30 - 18) / 2 = 6.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
    backgroundColor: BACKGROUND_COLOUR_TABLE_HEADER_LIGHT,
  },
  /** Four fifths of the row, or less if the switch needs the space. */
  label: { flexBasis: '80%', flexShrink: 1, color: '#FFFFFF', flexWrap: 'wrap' },
  track: { width: 72, height: 30, borderRadius: 15, flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, paddingHorizontal: 2 },
  on: { alignItems: 'flex-end' },
  off: { alignItems: 'flex-start' },
  word: { color: '#FFFFFF', fontSize: 14 },
  knob: {
    position: 'absolute',
    top: 6,
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: '#FFFFFF',
  },
});
