import { DeviceEventEmitter } from 'react-native';
import { IsAndroid } from '../system';
import { backKey } from '.';

it('asks a handler that two have added until both have removed it', () => {
  const close = jest.fn(() => true);
  const [removeFirst, removeSecond] = [backKey.addHandler(close), backKey.addHandler(close)];
  const press = () => DeviceEventEmitter.emit('hardwareBackPress');
  removeSecond();
  press();
  removeFirst();
  press();
  expect(close).toHaveBeenCalledTimes(IsAndroid ? 1 : 0);
});
