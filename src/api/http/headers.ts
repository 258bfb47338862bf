import { LocaleInfo } from '@/i18n/LocaleInfo';
import { DeviceInfo } from '@/platform/device';
import { IsIos } from '@/platform/system';
import { instance } from './Api';
import type { Instance } from './createInstance';
import { unAuthInstance } from './UnAuthApi';

interface HeaderValues {
  regionCode?: string;
  lang?: string;
  userAgent?: string;
  clientId?: string;
}

/** Sets the headers of all later requests. One that is left out is no longer sent, except the device's id. */
const setterOf =
  ({ headers }: Instance) =>
  ({ regionCode, lang, userAgent, clientId }: HeaderValues) => {
    Object.assign(headers, { 'region-code': regionCode, lang, 'User-Agent': userAgent });
    if (clientId) headers['client-id'] = clientId;
  };

export const setInstanceHeader = setterOf(instance);
export const setUnAuthInstanceHeader = setterOf(unAuthInstance);

/** Changes these headers of all requests and leaves the others as they are. */
export function changeHeaders(changes: Pick<Instance['headers'], 'lang' | 'region-code'>) {
  Object.assign(instance.headers, changes);
  Object.assign(unAuthInstance.headers, changes);
}

/** Headers hold printable ASCII alone, and owners name their phones as they like. */
const toHeaderText = (text: string) => text.replace(/[^ -~]+/g, encodeURIComponent);

/** The text for "User-Agent". Language and region are those of the requests unless told otherwise. */
export async function getUserAgent({ language, region }: { language?: string; region?: string } = {}) {
  const { bundleId, appVersion, osVersion, deviceModel } = DeviceInfo;
  const [deviceId, deviceName] = await Promise.all([DeviceInfo.deviceId, DeviceInfo.deviceName]);
  const system = [
    `${IsIos ? 'ios' : 'android'} ${osVersion}`,
    deviceModel,
    language || instance.headers.lang || LocaleInfo.getLanguage(),
    region || instance.headers['region-code'] || LocaleInfo.getRegion(),
  ].join('; ');
  return toHeaderText(
    `${bundleId}/${appVersion} (${system};) KivoApp/${appVersion} deviceId=${deviceId} deviceName=${deviceName}`,
  );
}
