import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { useToast } from '@/design/toast/useToast';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** Shows in a form why it was refused. Whoever has left the form meanwhile reads that in a toast. */
export function useRefusal(show: (errorMessage: string) => void) {
  const { navigation } = useStackNavigation();
  const { addToast } = useToast();
  return (failure: ApiFailure) => {
    const message = toFailureText(failure);
    show(message);
    if (failure.code && !navigation.isFocused()) addToast({ message });
  };
}
