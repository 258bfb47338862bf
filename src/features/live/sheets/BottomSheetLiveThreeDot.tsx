import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { IcoReportCommon, IcoScreenQuality } from '@/design/icons';
import { PlayerMenu } from '@/features/player/PlayerMenu';
import { resolveLabel } from '@/features/player/resolveLabel';
import { IsIos } from '@/platform/system';
import type { QualityOption } from '@/stores/qualityOption';
import { automaticQuality } from '@/stores/qualityOption';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { usePlayerQulityStore } from '../state/usePlayerQulityStore';

interface Props {
  ref?: Ref<SheetHandle>;
  screenQulity: QualityOption;
  onClickQualitySetting: () => void;
  onClickReport: () => void;
}

/** The name of the current quality. On Android only the web player page knows what "Auto" has chosen. */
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
  const qualityLabel = useQualityLabel(screenQulity);
  return (
    <PlayerMenu
      ref={ref}
      rows={[
        {
          icon: IcoScreenQuality,
          text: t('live.bottomSheetLiveQualitySetttingText'),
          label: qualityLabel,
          hasChoices: true,
          onPress: onClickQualitySetting,
        },
        { icon: IcoReportCommon, text: t('live.bottomSheetLiveReportText'), onPress: onClickReport },
      ]}
    />
  );
}
