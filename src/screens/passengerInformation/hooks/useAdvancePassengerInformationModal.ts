import { useTopBarPress } from '@/components/shared/useTopBarPress';
import { useNavigation } from '@/core/navigation/useNavigation';

/** Closes the sheet when the dismiss button above this screen is pressed. */
export function useAdvancePassengerInformationModal(): void {
  const { dismissModal } = useNavigation();
  useTopBarPress(buttonId => {
    if (buttonId === 'dismiss') void dismissModal();
  });
}
