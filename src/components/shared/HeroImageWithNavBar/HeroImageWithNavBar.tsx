import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

export type HeroImageWithNavBarProps = {
  heroImage: ImageSourcePropType;
  city: string;
  reference: string;
  title: string;
  onPress: () => void;
  children?: ReactNode;
};

export function HeroImageWithNavBar({ children }: HeroImageWithNavBarProps) {
  return <>{children}</>;
}
