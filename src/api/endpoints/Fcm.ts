import { Api } from '../http/Api';
import { endpoints } from './endpoints';

export const Fcm = endpoints({
  postFcmToken: (body: { fcmToken: string; deviceId: string }) => Api.post('/common/app/fcm', body),
});
