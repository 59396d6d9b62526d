import type { ImageSourcePropType } from 'react-native';

export type CtaCardProps = {
  content: {
    title: string;
    image?: ImageSourcePropType;
    copy: string;
    link?: { text: string; external?: boolean; action: () => void };
  };
};

export function CtaCard(_props: CtaCardProps) {
  return null;
}
