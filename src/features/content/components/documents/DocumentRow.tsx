import { Image, type ImageSourcePropType } from 'react-native';
import { ListItem, type ListItemProps } from '@/Components/lists/ListItem';

export function DocumentRow({ icon, iconSize = 26, ...row }: ListItemProps & { icon: ImageSourcePropType; iconSize?: number }) {
  return <ListItem {...row} prefix={<Image source={icon} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />} />;
}
