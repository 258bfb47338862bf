import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { LeavingNotice } from '../components/LeavingNotice';

/** Tells what goes with the current channel. */
export function DeleteChannel() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const [isChecked, setIsChecked] = useState(false);
  const titles = t('accountmanagement.deleteChannelNoticeTextBoxTitleList').split(';');
  return (
    <LeavingNotice
      title={t('accountmanagement.deleteChannelTitle')}
      heading={t('accountmanagement.deleteChannelNoteTitle')}
      description={t('accountmanagement.deleteChannelNoteDescription')}
      notice={{
        textList: titles.map((title, index) => ({
          title,
          contents: t(`accountmanagement.deleteChannelNoticeTextBoxContentTextList${index + 1}`).split(';'),
        })),
      }}
      agreement={{
        name: 'deleteChannel',
        text: t('accountmanagement.deleteChannelCheckboxLabelText'),
        value: isChecked,
        onChange: setIsChecked,
      }}
      onNextStep={() => navigation.navigate(DirectRoutes.CHANNEL_DELETE_CONFIRM)}
    />
  );
}
