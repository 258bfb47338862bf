import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { SwitchToggle } from '@/design/choices/SwitchToggle';
import { IcoCameraReverse, IcoLiveOff, IcoLiveOn, IcoMicOff, IcoMicOn } from '@/design/icons';
import { Row } from '@/design/Row';
import { BottomLayerListItem } from '@/design/rows/BottomLayerListItem';
import { useToast } from '@/design/toast/useToast';
import { ButtonBcChatAddMenu } from '../chat/ButtonBcChatAddMenu';
import type { CameraSetting } from '../state/createBroadcastSlice';
import { studioCan } from '../state/studioCan';
import { StudioLayer } from './StudioLayer';

interface Props {
  ref?: Ref<BottomLayerHandle>;
  cameraSetting: CameraSetting;
  onChangeCameraSide: (cameraSide: CameraSetting['cameraSide']) => void;
  onChangeMic: (isOn: boolean) => void;
  onChangeCameraView: (isShown: boolean) => void;
  onChangeUseFlash: (isOn: boolean) => void;
  onChangeUseInversionView: (isOn: boolean) => void;
}

/** What the camera and the microphone do. Each tile names what a press on it will do. */
export function BottomLayerBroadcastCameraSetting({
  ref,
  cameraSetting: { cameraSide, micStatus, cameraViewStatus, flashStatus, inversionViewStatus },
  onChangeCameraSide,
  onChangeMic,
  onChangeCameraView,
  onChangeUseFlash,
  onChangeUseInversionView,
}: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const isFront = cameraSide === 'front';
  return (
    <StudioLayer ref={ref}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Row justifyContent="center" gap={24} paddingVertical={12}>
          <ButtonBcChatAddMenu
            icon={IcoCameraReverse}
            label={t(isFront ? 'broadcast.cameraBackside' : 'broadcast.cameraFront')}
            onPress={() => onChangeCameraSide(isFront ? 'backside' : 'front')}
          />
          <ButtonBcChatAddMenu
            icon={micStatus ? IcoMicOff : IcoMicOn}
            label={t(micStatus ? 'broadcast.micOffButtonText' : 'broadcast.micOnButtonText')}
            spokenName={micStatus ? 'Microphone off' : 'Microphone on'}
            onPress={() => onChangeMic(!micStatus)}
          />
          {studioCan('cover') && (
            <ButtonBcChatAddMenu
              icon={cameraViewStatus ? IcoLiveOff : IcoLiveOn}
              label={t(cameraViewStatus ? 'broadcast.cameraOffButtonText' : 'broadcast.cameraOnButtonText')}
              spokenName={cameraViewStatus ? 'Camera off' : 'Camera on'}
              onPress={() => onChangeCameraView(!cameraViewStatus)}
            />
          )}
        </Row>
        {studioCan('light') && (
          <BottomLayerListItem label={t('broadcast.useFlashLigth')} disabled>
            <SwitchToggle
              aria-label={t('broadcast.useFlashLigth')}
              value={flashStatus}
              onChange={onChangeUseFlash}
              disabled={isFront}
              onClick={() => addToast({ message: t('broadcast.canUseBacksideCameraToastMsg') })}
            />
          </BottomLayerListItem>
        )}
        {studioCan('mirror') && (
          <BottomLayerListItem label={t('broadcast.useInversionView')} disabled>
            <SwitchToggle
              aria-label={t('broadcast.useInversionView')}
              value={inversionViewStatus}
              onChange={onChangeUseInversionView}
              disabled={!isFront}
              onClick={() => addToast({ message: t('broadcast.canUseFrontCameraToastMsg') })}
            />
          </BottomLayerListItem>
        )}
      </ScrollView>
    </StudioLayer>
  );
}
