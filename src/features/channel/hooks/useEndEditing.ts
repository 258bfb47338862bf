import { useToast } from '@/design/toast/useToast';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** Says what was done and goes back to where the editing began. Who has left meanwhile stays where they are. */
export function useEndEditing() {
  const { navigation, goBack } = useStackNavigation();
  const { addToast } = useToast();
  return (message: string) => {
    addToast({ message });
    if (navigation.isFocused()) goBack();
  };
}
