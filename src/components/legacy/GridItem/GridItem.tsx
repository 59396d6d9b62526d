/*
 * Draws a pressable tile with a picture and its title at the lower edge. A press goes from the
 * `Touchable` to `latePress`, whose callback runs `handlePress`, and that passes the tile's item
 * to the caller. Unmounting calls `drop` on the same `latePress` object.
 */
import { Component } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

import { createLatePress } from '@/components/legacy/latePress';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { Touchable } from '@/components/shared/Touchable';
import { spokenAs } from '@/platform/roles';

type Tile = { heroImage: ImageSourcePropType; title: string; accessibilityLabel?: string };

type GridItemProps = {
  item: Tile;
  onPress: (item: Tile) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export class GridItem extends Component<GridItemProps> {
  /**
   * The arrow function keeps `this` bound and reads the props only when it runs, so the caller
   * gets the item and handler current at that moment.
   */
  private readonly latePress = createLatePress(() => this.handlePress());

  override componentWillUnmount() {
    this.latePress.drop();
  }

  /**
   * Passes the very object received as `item`, so a caller can compare it by identity.
   */
  handlePress() {
    this.props.onPress(this.props.item);
  }

  /**
   * An empty `accessibilityLabel` also falls back to the title. `containerStyle` comes last and so
   * can override the tile's fixed width and height.
   */
  override render() {
    const { item, containerStyle } = this.props;
    return (
      <Touchable
        {...spokenAs.imageButton}
        aria-label={item.accessibilityLabel || item.title}
        onPress={this.latePress.press}
        style={[own.tile, containerStyle]}
      >
        <ImageBackground
          source={item.heroImage}
          resizeMode="cover"
          imageStyle={[own.wholeTile, own.rounded]}
          style={own.picture}
        >
          <View style={[own.title, own.rounded]}>
            <LegacyCorvantaText fontType="medium" style={own.titleText}>
              {item.title}
            </LegacyCorvantaText>
          </View>
        </ImageBackground>
      </Touchable>
    );
  }
}

const own = StyleSheet.create({
  tile: { flex: 1, width: 100, height: 150, margin: 0 },
  picture: { flex: 1, justifyContent: 'flex-end' },
  // Without a size, browsers draw a picture at its original size.
  wholeTile: { width: '100%', height: '100%' },
  rounded: { borderRadius: 4 },
  title: { padding: 8 },
  titleText: { color: '#FFFFFF' },
});
