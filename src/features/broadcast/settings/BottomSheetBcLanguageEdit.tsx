import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { generateLocaleList } from '@/i18n/localeMap';
import type { BroadcastLanguage } from '@/i18n/types';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { LocalePicker } from './LocalePicker';

interface Props {
  ref?: Ref<SheetHandle>;
  selectedLanguageCode: string;
  onChangeLanguageSelect: (language: BroadcastLanguage) => void;
}

export function BottomSheetBcLanguageEdit({ ref, selectedLanguageCode, onChangeLanguageSelect }: Props) {
  const { t } = useTranslation();
  const broadcastLanguageList = useLocaleStore((state) => state.broadcastLanguageList);
  return (
    <LocalePicker
      ref={ref}
      title={t('broadcast.bottomSheetLanguageInfoEditTitle')}
      share={55}
      items={generateLocaleList(broadcastLanguageList)}
      nameOf={({ nativeName }) => nativeName}
      selectedCode={selectedLanguageCode}
      onSelect={onChangeLanguageSelect}
    />
  );
}
