import type { Ref } from 'react';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { ChoiceSheet } from '@/features/player/ChoiceSheet';
import { resolveLabel } from '@/features/player/resolveLabel';
import { useVideoQuality } from '@/features/player/useVideoQuality';
import type { Size } from '@/platform/window/types';
import type { QualityOption } from '@/stores/qualityOption';

interface Props {
  ref?: Ref<SheetHandle>;
  m3u8Url: string;
  qualityValue: QualityOption;
  playerResolution: Size;
  onChangeQualityValue: (option: QualityOption) => void;
}

/** The qualities of the video. They are read before the sheet is opened. */
export function BottomSheetVodQulitySetting({ ref, m3u8Url, qualityValue, playerResolution, ...props }: Props) {
  const qualities = useVideoQuality(m3u8Url);
  return (
    <ChoiceSheet
      ref={ref}
      height="40%"
      choices={qualities.map((option) => ({
        title: resolveLabel(option, playerResolution),
        isSelected: option.value === qualityValue.value,
        onSelect: () => props.onChangeQualityValue(option),
      }))}
    />
  );
}
