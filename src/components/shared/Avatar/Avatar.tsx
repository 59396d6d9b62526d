import type { Customer } from '@/data/customer/state';

export type AvatarProps = { account?: Customer | null; size?: 'sm' | 'md' | 'lg' };

export function Avatar(_props: AvatarProps) {
  return null;
}
