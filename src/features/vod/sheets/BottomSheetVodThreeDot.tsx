import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { IcoPlaySpeed, IcoReportCommon, IcoScreenQuality } from '@/design/icons';
import { PlayerMenu } from '@/features/player/PlayerMenu';
import { resolveLabel } from '@/features/player/resolveLabel';
import type { Size } from '@/platform/window/types';
import type { QualityOption } from '@/stores/qualityOption';
import type { VodScreenSpeed } from '@/stores/vodPlayer';
import { getSpeedLabel } from './speeds';

interface Props {
  ref?: Ref<SheetHandle>;
  playerResolution: Size;
  defaultValueScreenQuality: QualityOption;
  defaultValueScreenSpeed: VodScreenSpeed;
  /** How far the video may be seen. One that is hidden is reported by nobody. */
  exposureType: string;
  onClickQualitySetting: () => void;
  onClickSpeedSetting: () => void;
  onClickReport: () => void;
}

const reportable = ['default', 'can-watch'];

/** What else the viewer can do with the video. */
export function BottomSheetVodThreeDot({ ref, playerResolution, exposureType, ...props }: Props) {
  const { t } = useTranslation();
  const quality = {
    icon: IcoScreenQuality,
    text: t('vod.bottomSheetVodQualitySetttingText'),
    label: resolveLabel(props.defaultValueScreenQuality, playerResolution),
    hasChoices: true,
    onPress: props.onClickQualitySetting,
  };
  const speed = {
    icon: IcoPlaySpeed,
    text: t('vod.bottomSheetVodSpeedSetttingLabel'),
    label: getSpeedLabel(props.defaultValueScreenSpeed, t('vod.bottomSheetVodSpeedSetttingDefault')),
    hasChoices: true,
    onPress: props.onClickSpeedSetting,
  };
  const report = { icon: IcoReportCommon, text: t('vod.bottomSheetVodReportText'), onPress: props.onClickReport };
  return <PlayerMenu ref={ref} rows={reportable.includes(exposureType) ? [quality, speed, report] : [quality, speed]} />;
}
