import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { ChoiceSheet } from '@/features/player/ChoiceSheet';
import type { VodScreenSpeed } from '@/stores/vodPlayer';
import { getSpeedLabel, speeds } from './speeds';

interface Props {
  ref?: Ref<SheetHandle>;
  speedValue: VodScreenSpeed;
  onChangeSpeedValue: (speed: VodScreenSpeed) => void;
}

export function BottomSheetVodSpeedSetting({ ref, speedValue, onChangeSpeedValue }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSheet
      ref={ref}
      height="50%"
      choices={speeds.map((speed) => ({
        title: getSpeedLabel(speed, t('vod.bottomSheetVodSpeedSetttingDefault')),
        isSelected: speed === speedValue,
        onSelect: () => onChangeSpeedValue(speed),
      }))}
    />
  );
}
