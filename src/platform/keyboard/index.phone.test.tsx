import { AppState, DeviceEventEmitter, Keyboard, Platform } from 'react-native';
import '.';

it('leaves the field once Android has closed its keyboard, and stays with another one or without any', () => {
  jest.useFakeTimers();
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const hide = () => DeviceEventEmitter.emit('keyboardDidHide', {});

  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener('active'));
  jest.runAllTimers();
  hide();
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300, screenY: 500 } });
  jest.runAllTimers();
  expect(dismiss).not.toHaveBeenCalled();

  hide();
  jest.runAllTimers();
  expect(dismiss).toHaveBeenCalledTimes(Platform.OS === 'android' ? 1 : 0);
});
