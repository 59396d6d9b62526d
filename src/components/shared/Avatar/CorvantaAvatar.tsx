export type CorvantaAvatarProps = {
  initials?: string;
  colour?: string;
  size?: 'sm' | 'md' | 'lg';
  /** "default" or a tier code. */
  variant?: string;
};

export function CorvantaAvatar(_props: CorvantaAvatarProps) {
  return null;
}
