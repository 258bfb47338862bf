import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { channelCopies } from '@/api/queries/channels';
import { useDeleteChannelSocialLink, useGetChannelInfo, usePutChannelSocialLink } from '@/api/queries/ownChannels';
import { logFailure } from '@/api/queries/tellLoss';
import type { SocialPlatformLink } from '@/api/records/channel';
import { emptyField, useForm } from '@/hooks/useForm';
import { keepPrefix } from './keepPrefix';
import { SOCIAL_LINKS } from './socialLinks';
import { useEndEditing } from './useEndEditing';

/** The current channel's link on one platform. */
export function useSocialLink(socialPlatform: SocialPlatformLink) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const { endEditing, isEditing } = useEndEditing();
  const { data } = useGetChannelInfo();
  const { title, url: CONST_URL } = SOCIAL_LINKS.find(({ key }) => key === socialPlatform)!;
  const savedLink = data?.socialLinkList?.find((link) => link.socialPlatform === socialPlatform)?.socialLink;
  const { form, onChange } = useForm({ socialLink: { ...emptyField, value: savedLink ?? CONST_URL } });
  const socialLink = form.socialLink.value;

  /** The text at the press, with which the answer comes back. */
  const onMutate = () => socialLink;
  const finish = (message: string, sent?: string) => {
    void client.invalidateQueries({ queryKey: [channelCopies.page] });
    endEditing(message, socialLink !== sent);
  };
  const put = usePutChannelSocialLink({
    onMutate,
    onSuccess: (_reply, _link, sent) => finish(t('channeledit.toastSaveChannelnfoText'), sent),
    onError: logFailure('putChannelSocialLink error'),
  });
  const remove = useDeleteChannelSocialLink({
    onMutate,
    onSuccess: (_reply, _platform, sent) => finish(t('channeledit.toastDeleteSocialLinkText'), sent),
    onError: logFailure('DeleteChannelSocialLink error'),
  });
  const isPending = put.isPending || remove.isPending;

  return {
    form,
    title,
    isSaved: savedLink !== undefined,
    CONST_URL,
    onChannelLinkChange: (text: string) =>
      onChange({ name: 'socialLink', value: keepPrefix(CONST_URL, text, socialLink) }),
    isDisabledSaveButton: socialLink === CONST_URL,
    onReset: () => onChange({ name: 'socialLink', value: CONST_URL }),
    onSave() {
      if (!isPending && isEditing()) put.mutate({ socialLink, socialPlatform });
    },
    onDelete() {
      if (!isPending && isEditing()) remove.mutate(socialPlatform);
    },
  };
}
