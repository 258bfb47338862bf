import { fireEvent, render, screen } from '@testing-library/react';
import { BroadcastModule } from '@/native/BroadcastModule';
import { cameraControls } from '../hooks/cameraControls';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomLayerBroadcastCameraSetting } from './BottomLayerBroadcastCameraSetting';

const tell = jest.spyOn(BroadcastModule!, 'processStudio').mockImplementation();

function CameraSettings() {
  const cameraSetting = useBroadcastStore((state) => state.cameraSetting);
  return <BottomLayerBroadcastCameraSetting cameraSetting={cameraSetting} {...cameraControls} />;
}

/** The commands of the native studio, by their numbers. */
const CAMERA_SIDE = 5;
const LIGHT = 8;
const MUTE = 10;
const CAMERA = 16;
const MIRROR = 17;

it('tells the studio what each press on a tile or a switch says', () => {
  render(<CameraSettings />);
  const press = (name: string) => {
    fireEvent.click(screen.queryByLabelText(name) ?? screen.getByText(name));
    return tell.mock.lastCall?.[0];
  };
  expect(press('Microphone off')).toEqual({ request_type: MUTE, enable: true });
  expect(press('Microphone on')).toEqual({ request_type: MUTE, enable: false });
  expect(press('Camera off')).toEqual({ request_type: CAMERA, is_camera_visible: false });
  expect(press('Front mirrored')).toEqual({ request_type: MIRROR, enable: true });
  expect(press('Rear')).toEqual({ request_type: CAMERA_SIDE, is_backside: true });
  expect(press('Use flashlight')).toEqual({ request_type: LIGHT, enable: true });
  expect(press('Front')).toEqual({ request_type: CAMERA_SIDE, is_backside: false });
});
