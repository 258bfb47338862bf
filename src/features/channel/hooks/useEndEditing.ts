import { useToast } from '@/design/toast/useToast';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The end of an editor that has saved. Who has left it meanwhile stays where they are. */
export function useEndEditing() {
  const { navigation, goBack } = useStackNavigation();
  const { addToast } = useToast();
  return {
    /** Says what was done and goes back to where the editing began. */
    endEditing(message: string) {
      addToast({ message });
      if (navigation.isFocused()) goBack();
    },
    /** An editor that slides away still takes presses, which would save once more. */
    isEditing: () => navigation.isFocused(),
  };
}
