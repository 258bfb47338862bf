import { useToast } from '@/design/toast/useToast';
import { resetTo } from '@/navigation/resetTo';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The end of an editor that has saved. Who has left it meanwhile, or opened a page above it, stays where they are. */
export function useEndEditing() {
  const { navigation, route, goBack } = useStackNavigation();
  const { addToast } = useToast();

  /** Back from the page above, nobody finds again what is saved already. */
  const closeBeneath = () =>
    navigation.dispatch((state) => resetTo(state, state.routes.filter(({ key }) => key !== route.key)));

  return {
    /** Says what was done and goes back to where the editing began. */
    endEditing(message: string) {
      addToast({ message });
      if (navigation.isFocused()) goBack();
      else closeBeneath();
    },
    /** An editor that slides away still takes presses, which would save once more. */
    isEditing: () => navigation.isFocused(),
  };
}
