import type { IconName } from '@/components/shared/Icon';

export type FloatingIconProps = { icon: IconName; size?: 'sm' | 'lg' };

export function FloatingIcon(_props: FloatingIconProps) {
  return null;
}
