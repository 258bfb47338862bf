import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { memo, useEffect } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { ChoiceSheet } from '@/features/player/ChoiceSheet';
import { useVideoQuality } from '@/features/player/useVideoQuality';
import { IsAndroid } from '@/platform/system';
import type { QualityOption } from '@/stores/qualityOption';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { usePlayerQulityStore } from '../state/usePlayerQulityStore';
import { isCurrentChoice, toQualityRow } from './qualityRows';

interface Props {
  ref?: Ref<SheetHandle>;
  m3u8Url: string;
  /** The viewer wants another quality. */
  onChangeQualityValue: (option: QualityOption) => void;
}

/** Chooses the stream's quality whose size is the one that the viewer chose last, on any channel. */
function restoreChoice(qualities: QualityOption[]) {
  const { lastPlayerQulity } = usePlayerQulityStore.getState();
  const { height } = lastPlayerQulity ? lastPlayerQulity.resolution : {};
  const option = qualities.find(({ resolution }) => resolution.height === height);
  if (option) useLiveMediaStore.getState().setScreenQulity(option);
}

/** Lists the qualities of the open stream. They are read when the live screen opens, not only with this sheet. */
export const BottomSheetLiveQulitySetting = memo(function BottomSheetLiveQulitySetting({
  ref,
  m3u8Url,
  onChangeQualityValue,
}: Props) {
  const { dismissAll } = useBottomSheetModal();
  const { qualityList, ...media } = useLiveMediaStore(
    useShallow(({ qualityList, screenQulity, playerResolution }) => ({ qualityList, screenQulity, playerResolution })),
  );
  const currentQuality = usePlayerQulityStore((state) => state.currentQuality);
  const playing = { ...media, currentQuality, isPage: IsAndroid };

  const qualities = useVideoQuality(m3u8Url);
  useEffect(() => {
    useLiveMediaStore.getState().setQualityList(qualities);
    restoreChoice(qualities);
  }, [qualities]);

  const choose = (option: QualityOption) => {
    dismissAll();
    if (isCurrentChoice(option, playing)) return;
    onChangeQualityValue(option);
    usePlayerQulityStore.getState().setLastPlayerQulity(option);
  };

  return (
    <ChoiceSheet
      ref={ref}
      height="50%"
      choices={qualityList.map((option) => ({
        ...toQualityRow(option, playing),
        onSelect: () => choose(option),
      }))}
    />
  );
});
