import { useTranslation } from 'react-i18next';
import { ChannelForm } from '../ChannelForm';
import { useChannelSignUp } from '../hooks/useChannelSignUp';

/** The last step of a sign-up, which names the new member's channel. */
export function EmailSignUpChannelNickname() {
  const { t } = useTranslation();
  const channel = useChannelSignUp();
  return (
    <ChannelForm
      barTitle={t('membership.titleSignUp')}
      title={t('membership.titleChannelSignup')}
      description={t('membership.descriptionChannelSignup')}
      channel={channel}
      buttonText={t('membership.nextButton')}
      onPress={channel.onNextButtonPress}
      isPending={
        channel.isChannelIdCheckPending ||
        channel.isNicknamePending ||
        channel.isEmailPending ||
        channel.isSnsPending ||
        channel.isDone
      }
    />
  );
}
