import { FabButton } from '@/Components/buttons/FabButton';
import { IconScanImg } from '@/Components/icons';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';

export function AcceptFabButton({ disabled }: { disabled?: boolean }) {
  return (
    <FabButton
      accessibilityLabel="Приемка"
      position={['bottom', 'right']}
      icon={IconScanImg}
      shadow
      disabled={disabled}
      onPress={() => navigate(Screens.accept)}
    />
  );
}
