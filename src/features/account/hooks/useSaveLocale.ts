import { useQueryClient } from '@tanstack/react-query';
import { changeHeaders } from '@/api/http/headers';
import { setLocaleHeaders } from '@/api/http/setLocaleHeaders';
import { useChangeLang } from '@/i18n/useChangeLang';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { usePatchMeInfoMutation } from './memberQueries';

/** One choice after the other, so that the last one counts whichever answer is late. */
const scope = { id: 'locale' };

/**
 * Changes the language of the texts. The member's record on the server has the last word; where it can't be changed, as
 * for a guest, the choice is this device's alone and what is on screen stays until it loads again.
 */
export function useSaveLanguage() {
  const client = useQueryClient();
  const changeLang = useChangeLang();
  const select = useLocaleStore((state) => state.onUiLangSelect);

  const showTexts = async (code: string) => {
    try {
      await changeLang(code);
    } catch (error) {
      console.warn('language', String(error));
    }
  };

  const { mutate, isPending } = usePatchMeInfoMutation({
    scope,
    async onSuccess({ userLangCode }) {
      select(userLangCode);
      await setLocaleHeaders();
      await showTexts(userLangCode);
      void client.resetQueries();
    },
    async onError(error, { userLangCode = '' }) {
      console.warn('language', String(error));
      select(userLangCode);
      changeHeaders({ lang: userLangCode });
      await showTexts(userLangCode);
    },
  });

  return { isSaving: isPending, save: (userLangCode: string) => mutate({ userLangCode }) };
}

/** Changes the region, by the same rules. */
export function useSaveRegion() {
  const client = useQueryClient();
  const select = useLocaleStore((state) => state.onRegionSelect);

  const { mutate, isPending } = usePatchMeInfoMutation({
    scope,
    async onSuccess({ userRegionCode }) {
      select(userRegionCode);
      await setLocaleHeaders();
      await client.resetQueries();
    },
    onError(error, { userRegionCode = '' }) {
      console.warn('region', String(error));
      select(userRegionCode);
      changeHeaders({ 'region-code': userRegionCode });
    },
  });

  return { isSaving: isPending, save: (userRegionCode: string) => mutate({ userRegionCode }) };
}
