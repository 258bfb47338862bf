import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { useSheetPlace } from '@/components/player/useSheetPlace';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { IcoArrowRightSm, IcoReportCommon, IcoScreenQuality } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';
import { IsIos } from '@/platform/system';
import type { QualityOption } from '@/stores/qualityOption';
import { automaticQuality } from '@/stores/qualityOption';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { usePlayerQulityStore } from '../state/usePlayerQulityStore';
import { resolveLabel } from './qualityRows';

interface Props {
  ref?: Ref<SheetHandle>;
  screenQulity: QualityOption;
  onClickQualitySetting: () => void;
  onClickReport: () => void;
}

/** On Android only the player's page knows what it chose by itself. */
function useQualityLabel(screenQulity: QualityOption) {
  const playerResolution = useLiveMediaStore((state) => state.playerResolution);
  const pageLabel = usePlayerQulityStore(({ currentQuality }) => currentQuality?.label);
  if (IsIos) return resolveLabel(screenQulity, playerResolution);
  if (screenQulity.value !== automaticQuality.value) return `${screenQulity.value}p`;
  return pageLabel === 'autoText' ? automaticQuality.label : pageLabel;
}

/** What else the viewer can do with the player. */
export function BottomSheetLiveThreeDot({ ref, screenQulity, onClickQualitySetting, onClickReport }: Props) {
  const { t } = useTranslation();
  const { bottomInset, style } = useSheetPlace();
  const qualityLabel = useQualityLabel(screenQulity);
  return (
    <BottomSheet ref={ref} style={style}>
      <BottomSheetView style={{ paddingBottom: bottomInset }}>
        <ListItem
          type="icon"
          leftIcon={IcoScreenQuality}
          text={t('live.bottomSheetLiveQualitySetttingText')}
          label={qualityLabel}
          rightIcon={IcoArrowRightSm}
          onPress={onClickQualitySetting}
        />
        <ListItem
          type="icon"
          leftIcon={IcoReportCommon}
          text={t('live.bottomSheetLiveReportText')}
          onPress={onClickReport}
        />
      </BottomSheetView>
    </BottomSheet>
  );
}
