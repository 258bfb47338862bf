import type { Ref } from 'react';
import { memo, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingPlayer } from '@/components/empty/LoadingPlayer';
import { Text } from '@/design/Text';
import { PAGE_RELOAD_DELAY } from '@/features/player/limits';
import { useShortFlag } from '@/features/player/useShortFlag';
import { network } from '@/platform/network';
import { settings } from '@/platform/settings';
import { IsIos, osVersion } from '@/platform/system';
import { WebView } from '@/platform/webView';
import type { WebViewHandle } from '@/platform/webView/types';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import type { LivePlayerHandle } from './LivePlayer.types';
import { playerAddress } from './playerAddress';
import { PlayerBridge } from './PlayerBridge';
import { PlayerDumps } from './PlayerDumps';

interface Props {
  ref?: Ref<LivePlayerHandle>;
  /** Sent to the page as soon as it listens. Without a channel the page loads and waits. */
  channelId?: string;
  /** The player can't be seen, so the stream must not be heard. */
  isPutAway?: boolean;
  handleDismissView?: () => void;
}

const applicationName = IsIos
  ? `app webview iPhone ios Version/${osVersion} Safari`
  : `app webview Android android Version/${osVersion}`;

const setViewport = `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1.0, minimum-scale=1, user-scalable=0, viewport-fit=cover';
  document.head.append(viewport);
  true;`;

const isForTesters = settings.APP_TYPE !== 'release';

/** Plays live streams in the web player page. */
export const WebviewPlayer = memo(function WebviewPlayer({
  ref,
  channelId = '',
  isPutAway = false,
  handleDismissView,
}: Props) {
  const webView = useRef<WebViewHandle>(null);
  const [bridge] = useState(() => new PlayerBridge((text) => webView.current?.postMessage(text)));
  const [dumps] = useState(() => new PlayerDumps());
  const [networkType, setNetworkType] = useState('');
  const [sessionId, setSessionId] = useState('');
  const isLoading = useLiveMediaStore((state) => state.isWebViewPlayerLoading);
  const [hasFailed, setHasFailed] = useShortFlag(PAGE_RELOAD_DELAY);

  useImperativeHandle(ref, () => bridge, [bridge]);

  // After an alert or a failure the page is loaded anew, so the loading sign has to be shown again.
  useLayoutEffect(() => useLiveMediaStore.getState().setIsWebViewPlayerLoading(true), [hasFailed]);

  useEffect(() => network.addListener(({ type }) => setNetworkType(type)), []);
  useEffect(() => bridge.setNetworkType(networkType), [bridge, networkType]);
  useEffect(() => bridge.setChannel(channelId), [bridge, channelId]);
  useEffect(() => bridge.setIsPutAway(isPutAway), [bridge, isPutAway]);

  const receive = (text: string, origin: string) => {
    const message = bridge.receive(text, origin);
    if (message?.action === 'pip-mode-leave') handleDismissView?.();
    if (!message || !isForTesters) return;
    if (message.action === 'web-buffer-info') setSessionId((first) => first || message.data.channelInsessinId);
    dumps.take(message);
  };

  return (
    <View style={styles.player}>
      {!hasFailed && (
        <WebView
          ref={webView}
          uri={playerAddress}
          title="Live stream"
          style={styles.page}
          scrollEnabled={false}
          applicationName={applicationName}
          injectedScript={setViewport}
          onMessage={receive}
          onError={(message) => {
            console.warn('player page', message);
            setHasFailed(true);
          }}
        />
      )}
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.player]}>
          <LoadingPlayer type="initial" />
        </View>
      )}
      {isForTesters && (
        <View style={styles.facts} pointerEvents="none">
          <Text type="label/lb_sm_r" color="label/labelFixedLight">
            {networkType}
          </Text>
          <Text type="label/lb_sm_r" color="label/labelFixedLight">
            sessionId : {sessionId}
          </Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  player: { flex: 1, backgroundColor: '#000' },
  /** All touches are the application's gestures. */
  page: { flex: 1, width: '100%', height: '100%', backgroundColor: '#000', pointerEvents: 'none' },
  facts: { position: 'absolute', bottom: 0, width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
});
