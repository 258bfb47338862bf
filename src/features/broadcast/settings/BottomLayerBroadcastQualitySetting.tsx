import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BroadcastScreenQuality } from '../state/studioEnums';
import { ChoiceLayer } from './ChoiceLayer';

/** The keys of their names, best first. */
export const qualityLabels = [
  { value: BroadcastScreenQuality.HIGHTEST, label: 'broadcast.bottomLayerHightestQualityText' },
  { value: BroadcastScreenQuality.HIGHT, label: 'broadcast.bottomLayerHightQualityText' },
  { value: BroadcastScreenQuality.GENERAL, label: 'broadcast.bottomLayerGeneralQualityText' },
  { value: BroadcastScreenQuality.LOW, label: 'broadcast.bottomLayerLowQualityText' },
];

interface Props {
  ref?: Ref<BottomLayerHandle>;
  qualityValue: BroadcastScreenQuality;
  onChangeQualityValue: (quality: BroadcastScreenQuality) => void;
}

export function BottomLayerBroadcastQualitySetting({ ref, qualityValue, onChangeQualityValue }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceLayer
      ref={ref}
      title={t('broadcast.bottomLayerQualitySettingTitle')}
      choices={qualityLabels.map(({ value, label }) => ({ value, label: t(label) }))}
      value={qualityValue}
      onChoose={onChangeQualityValue}
    />
  );
}
