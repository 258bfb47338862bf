import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useDeleteCategoryFollowMutation, usePostCategoryFollowMutation } from '@/api/queries/categories';
import { useToast } from '@/design/toast/useToast';
import { useCheckLogin } from '@/navigation/useCheckLogin';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/**
 * What the follow button of a category does. It gets the state from before the press. Guests sign in first, come back
 * to the screen, and follow the category then.
 */
export function useCategoryFollow(idx: number) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const { route } = useStackNavigation();
  const { onCheckLogin } = useCheckLogin();
  const refreshLists = () => void client.invalidateQueries({ queryKey: ['follow-category'] });

  const unfollow = useDeleteCategoryFollowMutation({ onSuccess: refreshLists });
  const follow = usePostCategoryFollowMutation({
    onSuccess() {
      refreshLists();
      addToast({ message: t('category.followSuccessfulToastMsg') });
    },
  });

  return (isFollow: boolean) =>
    onCheckLogin({
      onLogin() {
        // The second click of a double click comes when the button has changed already, and would undo the first one.
        if (!follow.isPending && !unfollow.isPending) (isFollow ? unfollow : follow).mutate(idx);
      },
      destRoute: route,
      onSuccessAuth: () => follow.mutate(idx),
    });
}
