import { useTranslation } from 'react-i18next';
import { uiLanguageList } from '@/i18n/localeLists';
import { generateLocaleList } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { ChoiceScreen } from '../components/ChoiceScreen';
import { useSaveLanguage } from '../hooks/useSaveLocale';

export function LanguageList() {
  const { t } = useTranslation();
  const { save, isSaving } = useSaveLanguage();
  const languages = generateLocaleList(useLocaleStore((state) => state.uiLanguageList));
  const choices = (languages.length ? languages : uiLanguageList).map((language) => ({
    ...language,
    name: language.nativeName,
  }));
  return (
    <ChoiceScreen title={t('accountmanagement.languageTitle')} choices={choices} isSaving={isSaving} onChoose={save} />
  );
}
