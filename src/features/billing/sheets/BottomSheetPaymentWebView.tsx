import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { BottomSheetScreen } from '@/components/sheets/BottomSheetScreen';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { settings } from '@/platform/settings';
import { WebView } from '@/platform/webView';
import { isReturn, useGemPaymentCheck } from '../hooks/useGemPaymentCheck';

interface Props {
  ref?: Ref<SheetHandle>;
  xsollaToken: string;
  /** Called however the sheet closes. */
  onDismiss: () => void;
}

/** The pay station within the application, for versions to which the system's browser can't return. */
export function BottomSheetPaymentWebView({ ref, xsollaToken, onDismiss }: Props) {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => sheet.current!, []);
  /** The member is back from paying. The page may report the address of its return more than once. */
  const isBack = useRef(false);
  const close = () => sheet.current?.dismiss();
  const { confirm, refreshGems, renderOutcome } = useGemPaymentCheck(close);

  const follow = (url: string) => {
    if (isBack.current || !isReturn(url, settings.XSOLLA_REDIRECT_URL)) return;
    isBack.current = true;
    void confirm(url);
  };
  const handlers = useStableHandlers({
    onDismiss() {
      isBack.current = false;
      refreshGems();
      onDismiss();
    },
  });

  return (
    <>
      <BottomSheetScreen ref={sheet} {...handlers}>
        <BasicContainer>
          <NavigationBarModal onBackClick={close} />
          <WebView
            uri={`${settings.XSOLLA_LEGACY_BASE_URL}/paystation4/?token=${encodeURIComponent(xsollaToken)}`}
            title="Xsolla"
            onNavigate={follow}
            style={styles.page}
          />
        </BasicContainer>
      </BottomSheetScreen>
      {renderOutcome()}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, borderWidth: 0 } });
