import { Common } from '@/api/endpoints/Common';
import { LocaleInfo } from '@/i18n/LocaleInfo';
import { DeviceInfo } from '@/platform/device';
import { settings } from '@/platform/settings';
import { IsIos } from '@/platform/system';
import { ClientType } from '../relay/ClientType';
import { DevuDaviSDK } from '../relay/DevuDaviSDK';
import type { SdkStore } from '../useSdkStore';
import { keepConnected } from './keepConnected';
import { ReconnectSchedule } from './ReconnectSchedule';
import { routeEvents } from './routeEvents';

const { CLIENT_TYPE_MOBILE_IOS, CLIENT_TYPE_MOBILE_AOS } = ClientType;

/** The country of the phone's network address, or else that of its settings. */
async function findCountry(): Promise<string> {
  const { countryCode } = await Common.getGeoipInfo().catch((error: unknown) => {
    console.warn('chat relay: country', String(error));
    return { countryCode: '' };
  });
  return countryCode || LocaleInfo.getCurrentLocales().countryCode;
}

/** Sees to it that there is one relay client at a time, and that nothing more is heard of those before it. */
export class RelayLink {
  private opening?: Promise<void>;
  private readonly schedule = new ReconnectSchedule();
  /** Takes the listeners of the present client away. */
  private stopConnecting?: () => void;

  constructor(
    private readonly store: SdkStore,
    /** Forgets everything that the client has brought, and the client. */
    private readonly reset: () => void,
  ) {}

  /** Makes a client in place of the one before. Whoever calls meanwhile shares it. Never rejects. */
  open(): Promise<void> {
    this.opening ??= this.replace()
      .catch((error: unknown) => console.warn('chat relay', String(error)))
      .finally(() => (this.opening = undefined));
    return this.opening;
  }

  private async replace() {
    const { store, schedule } = this;
    const [country, clientId] = await Promise.all([findCountry(), DeviceInfo.deviceId]);
    const sdk = new DevuDaviSDK({
      nexusUrl: settings.NEXUS_BASE_URL,
      disableInit: false,
      clientType: IsIos ? CLIENT_TYPE_MOBILE_IOS : CLIENT_TYPE_MOBILE_AOS,
      country,
      debug: false,
    });
    const giveUp = () => {
      this.end();
      this.reset();
    };

    this.end();
    routeEvents(sdk, store, clientId);
    this.stopConnecting = keepConnected({ sdk, store, schedule, onStayedLost: giveUp });
    sdk.connect();
    store.setState({ sdk, isNexusConnected: false, isChannelIn: false });
  }

  private end() {
    this.stopConnecting?.();
    this.stopConnecting = undefined;
  }
}
