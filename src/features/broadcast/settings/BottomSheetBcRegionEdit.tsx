import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { generateLocaleList } from '@/i18n/localeMap';
import type { Region } from '@/i18n/types';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { LocalePicker } from './LocalePicker';
import { useRegionName } from './useRegionName';

interface Props {
  ref?: Ref<SheetHandle>;
  selectedRegionCode: string;
  onChangeRegionSelect: (region: Region) => void;
}

export function BottomSheetBcRegionEdit({ ref, selectedRegionCode, onChangeRegionSelect }: Props) {
  const { t } = useTranslation();
  const regionList = useLocaleStore((state) => state.regionList);
  return (
    <LocalePicker
      ref={ref}
      title={t('broadcast.bottomSheetRegionInfoEditTitle')}
      share={45}
      items={generateLocaleList(regionList)}
      nameOf={useRegionName()}
      selectedCode={selectedRegionCode}
      onSelect={onChangeRegionSelect}
    />
  );
}
