export { Avatar, type AvatarAccount, type AvatarProps } from './Avatar';
