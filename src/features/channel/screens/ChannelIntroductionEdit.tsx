import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { KeyboardSpacer } from '@/components/containers/KeyboardSpacer';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { CountedTextArea } from '../components/CountedTextArea';
import { formStyles } from '../components/formStyles';
import { useChannelIntro } from '../hooks/useChannelIntro';

export function ChannelIntroductionEdit() {
  const { t } = useTranslation();
  const { form, onChannelMessageChange, onSave, isDisabledSaveButton } = useChannelIntro();
  return (
    <TitledScreen title={t('channeledit.channelIntroductionTitle')}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={formStyles.body}>
        <Text type="body/b_md_r" color="label/labelSecondary">
          {t('channeledit.channelIntroductionDescription')}
        </Text>
        <CountedTextArea
          aria-label={t('channeledit.channelIntroductionTitle')}
          value={form.channelMessage.value}
          maxLength={200}
          onChangeText={onChannelMessageChange}
        />
        <Button
          keepsFocus
          alignSelf="stretch"
          text={t('common.saveButtonText')}
          disabled={isDisabledSaveButton}
          onPress={onSave}
        />
        <MiniPlayerSpacer />
      </ScrollView>
      <KeyboardSpacer />
    </TitledScreen>
  );
}
