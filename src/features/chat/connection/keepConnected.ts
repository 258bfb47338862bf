import { network } from '@/platform/network';
import { DevuDaviSDK } from '../relay/DevuDaviSDK';
import { KEPT_AFTER_LOSS } from '../state/limits';
import type { SdkStore } from '../useSdkStore';
import type { ReconnectSchedule } from './ReconnectSchedule';

interface Connection {
  sdk: DevuDaviSDK;
  store: SdkStore;
  schedule: ReconnectSchedule;
  /** Called when a lost connection has not come back in time. */
  onStayedLost: () => void;
}

/** Connects a client again whenever that is needed, and keeps the store told. Returns what ends both. */
export function keepConnected({ sdk, store, schedule, onStayedLost }: Connection): () => void {
  const { Events, ErrorTypes } = DevuDaviSDK;
  let retry: ReturnType<typeof setTimeout>;
  let loss: ReturnType<typeof setTimeout>;
  let wasOffline = false;

  const connectIn = (delay: number) => {
    clearTimeout(retry);
    retry = setTimeout(() => sdk.connect(), delay);
  };

  sdk.on(Events.NEXUS_SOCKET_OPEN, () => {
    clearTimeout(retry);
    clearTimeout(loss);
    schedule.reset();
    store.setState({ isNexusConnected: true, isNexusReconnecting: false });
  });

  sdk.on(Events.NEXUS_SOCKET_CLOSE, () => {
    clearTimeout(loss);
    loss = setTimeout(onStayedLost, KEPT_AFTER_LOSS);
  });

  /** Follows a lost connection as well as a failed attempt. */
  sdk.on(Events.ERROR, (_, { type }) => {
    if (type !== ErrorTypes.NEXUS_SOCKET_ERROR) return;
    store.setState({ isChannelIn: false, isNexusConnected: false, isNexusReconnecting: true });
    connectIn(schedule.next(Date.now()));
  });

  const stopWatching = network.addListener(({ isConnected }) => {
    if (isConnected === false) sdk.drop();
    if (isConnected && wasOffline) {
      // The attempts that failed without a network say nothing of the relay, so the pauses are short again.
      schedule.reset();
      connectIn(0);
    }
    if (isConnected !== null) wasOffline = !isConnected;
  });

  return () => {
    clearTimeout(retry);
    clearTimeout(loss);
    stopWatching();
    sdk.close();
  };
}
