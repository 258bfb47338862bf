import { DeviceEventEmitter, Keyboard, Platform } from 'react-native';
import '.';

it('leaves the field once Android has closed its keyboard, and stays when another one takes its place', () => {
  jest.useFakeTimers();
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const hide = () => DeviceEventEmitter.emit('keyboardDidHide', {});

  hide();
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300, screenY: 500 } });
  jest.runAllTimers();
  expect(dismiss).not.toHaveBeenCalled();

  hide();
  jest.runAllTimers();
  expect(dismiss).toHaveBeenCalledTimes(Platform.OS === 'android' ? 1 : 0);
});
