/*
 * Wraps an image in a view that takes the caller's view props, and builds the image's test id from
 * the section name.
 */
import { Image, View } from 'react-native';
import type { ImageSourcePropType, ViewProps } from 'react-native';

type LegacyIconProps = Omit<ViewProps, 'children'> & {
  source: ImageSourcePropType;
  iconSectionName: string;
};

export function LegacyIcon({ source, iconSectionName, ...view }: LegacyIconProps) {
  return (
    <View {...view}>
      <Image testID={`linkItemIcon-${iconSectionName}`} source={source} />
    </View>
  );
}
