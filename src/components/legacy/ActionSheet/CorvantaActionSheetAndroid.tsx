/*
 * Shows a list of options in a sheet that slides up from the bottom of a modal. `show()` first
 * makes the modal visible and then moves the sheet in. Each way out goes through `handleOnPress`,
 * which slides the sheet out, hides the modal and only then tells the parent. The animated offset
 * and the sheet's height both depend on the number of options.
 */
import { Component } from 'react';
import { Animated, Easing, Modal, Pressable, StyleSheet, View } from 'react-native';

import { i18n } from '@/localisation';

import { ActionSheetButton, BUTTON_HEIGHT } from './ActionSheetButton';
import type { ActionSheetOption } from './ActionSheetButton';

type ActionSheetProps = {
  /** Called with the index of the chosen option, or without one if the sheet was closed. */
  onPress: (index?: number) => void;
  options: readonly ActionSheetOption[];
};

/**
 * `sheetAnim` is the sheet's distance below its open place: 0 is open, the full height is out of
 * sight.
 */
type ActionSheetState = { visible: boolean; sheetAnim: Animated.Value };

/** Opened with `show()`; closes by itself. */
export class CorvantaActionSheetAndroid extends Component<ActionSheetProps, ActionSheetState> {
  /**
   * Must stay above `state`, whose first offset reads it, as class fields are set in order.
   */
  private height = this.calculateHeight(this.props);

  override state: ActionSheetState = {
    visible: false,
    sheetAnim: new Animated.Value(this.height),
  };

  /**
   * Keeps the closing distance right when the number of options changes.
   */
  override componentDidUpdate() {
    this.height = this.calculateHeight(this.props);
  }

  /**
   * Three options give 3 × 50 = 150.
   */
  calculateHeight({ options }: ActionSheetProps) {
    return options.length * BUTTON_HEIGHT;
  }

  /**
   * The movement starts in the callback of `setState`, once the modal is visible.
   */
  show = () => this.setState({ visible: true }, this.showSheet);

  /**
   * The parent hears of the choice last, when the modal is already hidden, so it can open
   * something else from its handler.
   */
  handleOnPress = (index?: number) =>
    this.hideSheet(() => this.setState({ visible: false }, () => this.props.onPress(index)));

  showSheet = () =>
    Animated.timing(this.state.sheetAnim, {
      toValue: 0,
      duration: 250,
      easing: Easing.out(Easing.ease),
      useNativeDriver: true,
    }).start();

  /**
   * Starting a new animation on the same value stops the running one, which then ends with
   * `finished` false. After two quick presses only the second calls `done`, so one answer is
   * reported.
   */
  hideSheet = (done: () => void) =>
    Animated.timing(this.state.sheetAnim, {
      toValue: this.height,
      duration: 200,
      useNativeDriver: true,
    }).start(({ finished }) => {
      // A second press starts the movement anew.
      if (finished) done();
    });

  renderOptions = () =>
    this.props.options.map((option, index) => (
      <ActionSheetButton
        key={`actionSheetButton-${index}`}
        option={option}
        onPress={() => this.handleOnPress(index)}
      />
    ));

  override render() {
    const { visible, sheetAnim } = this.state;
    // Drops the event that both callers pass; otherwise it would be taken for the index.
    const dismiss = () => this.handleOnPress();
    return (
      <Modal transparent animationType="none" visible={visible} onRequestClose={dismiss}>
        <View style={styles.layer}>
          <Pressable aria-label={i18n.t('common.close')} onPress={dismiss} style={styles.veil} />
          <Animated.View
            style={[
              styles.sheet,
              {
                height: this.calculateHeight(this.props),
                transform: [{ translateY: sheetAnim }],
              },
            ]}
          >
            {this.renderOptions()}
          </Animated.View>
        </View>
      </Modal>
    );
  }
}

/**
 * In the row layout `flex: 1` gives the sheet its full width and `flex-end` puts it at the bottom.
 * The veil comes first in the layer, so the sheet lies over it and takes its own presses.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, flexDirection: 'row' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#000000', opacity: 0.4 },
  sheet: { flex: 1, alignSelf: 'flex-end', backgroundColor: '#FFFFFF' },
});
