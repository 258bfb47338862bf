import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BroadcastScreenFrame } from '../state/studioEnums';
import { ChoiceLayer } from './ChoiceLayer';

const choices = [BroadcastScreenFrame.FPS_60, BroadcastScreenFrame.FPS_30].map((value) => ({
  value,
  label: `${value}fps`,
}));

interface Props {
  ref?: Ref<BottomLayerHandle>;
  frameValue: BroadcastScreenFrame;
  onChangeFrameValue: (frame: BroadcastScreenFrame) => void;
}

export function BottomLayerBroadcastFrameSetting({ ref, frameValue, onChangeFrameValue }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceLayer
      ref={ref}
      title={t('broadcast.bottomLayerBroadcastFrameSetttingLabel')}
      choices={choices}
      value={frameValue}
      onChoose={onChangeFrameValue}
    />
  );
}
