import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Item } from '@/api/endpoints/Item';
import { createMutation } from '@/api/queries/createMutation';
import { useToast } from '@/design/toast/useToast';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';

/** Asks for the gem balance. This is no query, since a balance from the cache may be older than the press. */
const useCountGems = createMutation(() => Item.getPossessGem());

/** The notice's sections, each by the numbers of its texts. */
const sections = [
  { title: 1, contents: [1, 2, 3, 4, 5] },
  { title: 2, contents: [6, 7] },
  { title: 3, contents: [8] },
  { title: 4, contents: [9, 10] },
];

/** What a member has to know and to agree to before leaving, and whether gems are still in the way. */
export function useAccountLeaveGuide() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { addToast } = useToast();
  const [isChecked, setIsChecked] = useState(false);
  const hasChannel = useUserStore(({ channel }) => Boolean(channel?.channelId));

  const proceed = (possessGem: number) => {
    if (!navigation.isFocused()) return;
    if (possessGem > 0) navigation.navigate(DirectRoutes.ITEM_OWNER_SHIP_CANNOT_WITH_DRAWN, { possessGem });
    else navigation.navigate(DirectRoutes.ACCOUNT_LEAVE_REASON);
  };

  const { mutate: countGems, isPending } = useCountGems({
    onSuccess: ({ totalGem = 0 }) => proceed(totalGem),
    // Without an answer the member can't go on, since the account might still hold gems.
    onError: () => addToast({ message: t('membership.problem') }),
  });

  return {
    isChecked,
    setIsChecked,
    isPending,
    leaveGuideInstructions: sections.map(({ title, contents }) => ({
      title: t(`accountmanagement.leaveGuideNoticeTextBoxTitle${title}`),
      contents: contents.map((number) => t(`accountmanagement.leaveGuideNoticeTextBoxContent${number}`)),
    })),
    onNextStep: () => (hasChannel ? countGems() : proceed(0)),
  };
}
