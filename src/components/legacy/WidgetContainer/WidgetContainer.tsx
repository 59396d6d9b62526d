/*
 * Wraps content in a card that can be pressed when `onPress` is given. A press goes to the
 * `latePress` helper, whose callback leads through `handlePress` to the prop, and unmounting tells
 * the helper to drop it.
 */
import { Component } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Card } from '@/components/legacy/Card';
import { CardSection } from '@/components/legacy/CardSection';
import { createLatePress } from '@/components/legacy/latePress';
import { COLOUR_PRIMARY } from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';

type WidgetContainerProps = {
  children: ReactNode;
  /** Makes the card pressable. */
  onPress?: () => void;
  styles?: StyleProp<ViewStyle>;
};

export class WidgetContainer extends Component<WidgetContainerProps> {
  /**
   * The callback reads the prop only when it runs, so it calls the `onPress` of the latest drawing
   * and not the one from when the helper was created.
   */
  private readonly latePress = createLatePress(() => this.handlePress());

  override componentWillUnmount() {
    this.latePress.drop();
  }

  handlePress() {
    this.props.onPress?.();
  }

  renderCard() {
    const { children, styles } = this.props;
    return (
      <Card styles={[own.card, styles]}>
        <CardSection styles={own.section}>
          <View style={own.content}>{children}</View>
        </CardSection>
      </Card>
    );
  }

  override render() {
    // Gaining or losing `onPress` changes the type of the outer element, so React then mounts the
    // children anew and their state is lost.
    if (!this.props.onPress) return <View>{this.renderCard()}</View>;
    return (
      // Not a button for screen readers, since the card can contain one.
      <Touchable role={undefined} pressedOpacity={0.7} onPress={this.latePress.press}>
        {this.renderCard()}
      </Touchable>
    );
  }
}

/**
 * The white content lies on the coloured section, whose hidden overflow cuts the content's corners
 * to the radius of 4.
 */
const own = StyleSheet.create({
  card: { marginVertical: 10, paddingTop: 0 },
  section: {
    borderRadius: 4,
    flexDirection: 'column',
    backgroundColor: COLOUR_PRIMARY,
    shadowColor: 'rgba(0, 0, 0, 0.2)',
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 2,
    shadowOpacity: 1,
    overflow: 'hidden',
  },
  content: { backgroundColor: '#FFFFFF' },
});
