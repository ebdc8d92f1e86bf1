import { Avatar, type AvatarProps } from './Avatar';
import { addressLetters } from './avatarRules';

export function AddressAvatar(props: AvatarProps) {
  return <Avatar {...props} avatar={props.avatar?.trim() ? props.avatar : addressLetters(props.text)} />;
}
