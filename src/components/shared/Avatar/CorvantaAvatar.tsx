import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';

import { fills, sizes, type AvatarSize } from './circles';

type CorvantaAvatarProps = {
  initials?: string;
  /** Of the initials. */
  colour?: string;
  size: AvatarSize;
  /** "default" or a tier code. */
  variant: string;
};

export const CorvantaAvatar = ({ initials, colour, size, variant }: CorvantaAvatarProps) => (
  <View testID="avatar" style={[styles.circle, sizes[size], fills[variant]]}>
    <CorvantaText variant="BodyMBold" colour={colour}>
      {initials}
    </CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 50 },
});
